import type {InfiniteData} from '@tanstack/react-query'
import {translate} from '@/i18n'

type Call<Data> = Promise<{data?: Data; error?: unknown}>

/** What a direct call was answered with. A failure is thrown, as the query cache wants it. */
export async function readAnswer<Data>(call: Call<Data>): Promise<Data | undefined> {
  const {data, error} = await call
  if (error) throw error
  return data
}

/** An answer without content is an empty list; anything else that isn't one is a failed read. */
export function asList<Item>(answer: Item[] | null | undefined): Item[] {
  const list = answer ?? []
  if (!Array.isArray(list)) throw new Error(translate('DataLoadingError.message'))
  return list
}

/** For what there is always something to say of: an answer that says nothing is a failed read. */
export function asRecord<Fields extends object>(answer: Fields | null | undefined): Fields {
  if (!answer || Object.keys(answer).length === 0)
    throw new Error(translate('DataLoadingError.message'))
  return answer
}

export const readList = async <Item>(call: Call<Item[]>) => asList(await readAnswer(call))

/** The rows of a list as the cache has it, whole or by pages. It also keeps answers that are none. */
export function getCachedRows<Item>(list?: Item[] | InfiniteData<Item[]>): Item[] {
  const pages = list && 'pages' in list ? list.pages : [list]
  return pages.flatMap(page => (Array.isArray(page) ? page : []))
}
