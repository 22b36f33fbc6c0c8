/** A device for tests without a page. Its storage and files outlive the app, as on a phone. */
export const device = {
  values: new Map<string, string | number>(),
  files: new Map<string, Uint8Array>(),
  clear() {
    this.values.clear()
    this.files.clear()
  },
}

/** In the place of `@/platform/keyValue`. */
export const keyValue = {
  openKeyValueStore: (id: string) => ({
    getString: (key: string) => device.values.get(`${id}/${key}`),
    getNumber: (key: string) => device.values.get(`${id}/${key}`),
    set: (key: string, value: string | number) => !!device.values.set(`${id}/${key}`, value),
    clearAll: () => {
      for (const key of device.values.keys()) if (key.startsWith(id)) device.values.delete(key)
    },
  }),
}

/** In the place of `@/platform/files`. */
export const files = {
  keptFolder: 'file:///kept/',
  cacheFolder: 'file:///cache/',
  createFolder: () => {},
  deleteFolder: async (folder: string) => {
    for (const address of device.files.keys()) {
      if (address.startsWith(folder)) device.files.delete(address)
    }
  },
  deleteFile: async (address: string) => device.files.delete(address),
  writeFile: async (address: string, bytes: Uint8Array) => device.files.set(address, bytes),
  getFileSize: async (address: string) => device.files.get(address)?.length ?? 0,
  readFile: async (address: string) => {
    const bytes = device.files.get(address)
    if (!bytes) throw new Error('No such file')
    return bytes
  },
}
