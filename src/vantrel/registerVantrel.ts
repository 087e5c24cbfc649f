import { container, type Instances } from '@/core/container'
import * as stores from './dependencies/stores'
import * as useCases from './dependencies/useCases'

// What only this brand has, listed as in `registerDependencies`.

export interface VXAppDependencies extends Instances<typeof useCases>, Instances<typeof stores> {}

export function registerVantrelUseCase() {
  container.singletons(useCases)
}

export function registerVantrelStoreDependencies() {
  container.singletons(stores)
}
