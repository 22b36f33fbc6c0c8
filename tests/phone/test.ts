import path from 'node:path'
import {test as base, expect} from '@playwright/test'
import {openClinic} from './clinic'
import {type Phone, startPhone} from './phone'

type Settings = Omit<Parameters<typeof startPhone>[0], 'clinic'>
type Fixtures = {
  /** the app at its first start */
  phone: Phone
  /** the same with settings of its own, or a second start */
  openPhone: (settings?: Settings) => Promise<Phone>
  /** A call to the clinic's desk (`server/index.ts` lists them). A body makes it a POST. */
  desk: <Answer>(path: string, body?: object, method?: string) => Promise<Answer>
}

/** A flow fails when anything happened that would have closed the app on a phone. */
export const test = base.extend<Fixtures, {clinic: string}>({
  clinic: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names from the pattern.
    async ({}, use) => {
      const {address, close} = await openClinic({imports: [path.join(__dirname, 'day.ts')]})
      await use(address)
      close()
    },
    {scope: 'worker'},
  ],
  desk: async ({clinic}, use) => {
    await use(async (path, body, method = body ? 'POST' : 'GET') => {
      const response = await fetch(`${clinic}/${path}`, {
        method,
        // A connection that was kept may just be closing.
        headers: {'content-type': 'application/json', connection: 'close'},
        body: body && JSON.stringify(body),
      })
      const text = await response.text()
      return text && JSON.parse(text)
    })
  },
  openPhone: async ({clinic, desk}, use) => {
    await desk('desk/reset', {})
    const phones: Phone[] = []
    await use(async settings => {
      const phone = await startPhone({clinic, ...settings})
      phones.push(phone)
      return phone
    })
    for (const phone of phones) phone.stop()
    expect(phones.flatMap(({faults}) => faults)).toEqual([])
  },
  phone: async ({openPhone}, use) => use(await openPhone()),
})

export {expect}
