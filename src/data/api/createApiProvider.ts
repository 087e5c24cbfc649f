/*
 * Hands out a new REST provider per call, over the container's `BackendClient`.
 */
import { container } from '@/core/container'
import { RxAxiosProvider, type RxRemoteProvider } from './RxAxiosProvider'

export function createApiProvider(): RxRemoteProvider {
  return new RxAxiosProvider(container.resolve('BackendClient'))
}
