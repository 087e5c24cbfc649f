import { container, type Instances } from '@/core/container'
import { initModuleLogger } from '@/core/moduleLogger'
import {
  registerVantrelStoreDependencies,
  registerVantrelUseCase,
  type VXAppDependencies,
} from '@/vantrel/registerVantrel'
import * as dataSources from './dependencies/dataSources'
import * as repositories from './dependencies/repositories'
import * as services from './dependencies/services'
import * as stores from './dependencies/stores'
import * as useCases from './dependencies/useCases'

// A new class is one line in `dependencies/`. It is exported by its token; what it needs stands beside its constructor.
// Its file runs when the app first asks for it.

/** What the container yields for each token. */
export interface AppDependencies
  extends Instances<typeof services>,
    Instances<typeof dataSources>,
    Instances<typeof repositories>,
    Instances<typeof useCases>,
    Instances<typeof stores>,
    VXAppDependencies {}

/** Names the class behind every token; the logger is the one object that this makes. */
export function registerDependencies() {
  registerVantrelUseCase()
  registerVantrelStoreDependencies()
  registerDataDependencies()
  registerRepositoryDependencies()
  registerUseCase()
  registerStoreDependencies()
  initModuleLogger(container.resolve('Logger'))
}

export function registerDataDependencies() {
  container.singletons(services)
  container.transients(dataSources)
}

export function registerRepositoryDependencies() {
  container.transients(repositories)
}

export function registerUseCase() {
  container.transients(useCases)
}

export function registerStoreDependencies() {
  container.singletons(stores)
}

/** Nothing is left to register here; the root still calls it. */
export function registerFlyValue() {}
