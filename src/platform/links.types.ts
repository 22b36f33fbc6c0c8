export interface Links {
  /** Rejects when no app opens such an address. */
  openLink: (address: string) => Promise<void>
  canOpenLink: (address: string) => Promise<boolean>
  /** The phone's page with the permissions of this app. */
  openAppSettings: () => Promise<void>
}
