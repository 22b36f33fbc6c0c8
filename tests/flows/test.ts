import {test as base} from '@playwright/test'
import {startClinic} from '../../server'

/**
 * Each worker has a clinic of its own, made afresh for each flow: they book its free times and switch its
 * settings.
 */
export const test = base.extend<object, {clinic: string}>({
  clinic: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names from the pattern.
    async ({}, use) => {
      const {address, close} = await startClinic({port: 0})
      await use(address)
      await close()
    },
    {scope: 'worker'},
  ],
  baseURL: async ({clinic}, use) => {
    await fetch(`${clinic}/desk/reset`, {method: 'POST'})
    await use(clinic)
  },
})

export {expect} from '@playwright/test'
