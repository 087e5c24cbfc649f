import { container } from '@/core/container'
import type { Answer } from '../answerCache'
import { clearWhatChanged } from '../answerCache'
import { checkStatus } from './answers'
import { getHeaders, type HeaderFields } from './headers'
import { executeGetRequest, executePostRequest, toPath } from './requests'

/** Calls with the user's token. A refused one fails, but for a blocked user: then the refusal is the answer. */
export async function get(address: string): Promise<Answer> {
  return getWith(await getHeaders(), address)
}

export async function getWith(headers: HeaderFields, address: string): Promise<Answer> {
  const answer = await executeGetRequest(address, headers)
  await checkStatus(answer)
  return answer
}

export async function post(address: string, fields?: object): Promise<Answer> {
  return postWith(await getHeaders(), address, fields)
}

export async function postWith(headers: HeaderFields, address: string, fields?: object): Promise<Answer> {
  try {
    const answer = await executePostRequest(address, headers, fields)
    await checkStatus(answer)
    return answer
  } finally {
    // The data sources have a cache of their own, which would go on showing the profile of before.
    clearWhatChanged(toPath(address))
  }
}

export function isGood({ status }: Answer): boolean {
  return status === 200
}

export async function store(values: Record<string, string>) {
  const storage = container.resolve('LocalStorageStore')
  await Promise.all(Object.entries(values).map(([key, value]) => storage.setLocalStorageValue(key, value)))
}
