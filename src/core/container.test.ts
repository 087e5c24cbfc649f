import { registerDependencies } from '@/app/registerDependencies'
import type { HeaderConfigService } from '@/data/api/HeaderConfigService'
import type { AsyncDataSource } from '@/data/sources/AsyncDataSource'
import { AppDependencies } from './AppDependencies'
import { CrashlyticsLogger } from './CrashlyticsLogger'
import { Container, container } from './container'
import type { ILogger } from './ILogger'

test('every registered token resolves; services and stores once, the rest anew', () => {
  registerDependencies()
  for (const token of container.tokens) expect(container.resolve(token)).toBeDefined()
  expect(container.resolve('Logger')).toBe(container.resolve('Logger'))
  expect(container.resolve('LocalStorageStore')).toBe(container.resolve('LocalStorageStore'))
  expect(container.resolve('LocalAsyncDataSource')).not.toBe(container.resolve('LocalAsyncDataSource'))
  expect(Object.entries(AppDependencies).every(([name, token]) => name === token)).toBe(true)
})

test('a later registration wins, and none constructs anything', () => {
  const constructed: string[] = []
  const logger = (name: string) =>
    class {
      constructor() {
        constructed.push(name)
      }
    } as unknown as new () => ILogger
  const own = new Container()
  own.singleton('Logger', logger('first'))
  own.transient('Logger', logger('second'))
  expect(constructed).toEqual([])
  own.resolve('Logger')
  expect(constructed).toEqual(['second'])
})

test('a ring and a missing registration fail by name', () => {
  const own = new Container()
  own.factory('Logger', () => own.resolve('ApiProvider') as never)
  own.factory('ApiProvider', () => own.resolve('Logger') as never)
  expect(() => own.resolve('Logger')).toThrow('Logger > ApiProvider > Logger')
  expect(() => own.resolve('SplashStore')).toThrow('SplashStore')
})

test('the compiler holds a constructor against its list', () => {
  class Listed extends CrashlyticsLogger {
    static readonly needs = [AppDependencies.HeaderConfigService, AppDependencies.LocalAsyncDataSource] as const
    constructor(_headers: HeaderConfigService, _storage: AsyncDataSource) {
      super()
    }
  }
  class Swapped extends CrashlyticsLogger {
    static readonly needs = [AppDependencies.LocalAsyncDataSource, AppDependencies.HeaderConfigService] as const
    constructor(_headers: HeaderConfigService, _storage: AsyncDataSource) {
      super()
    }
  }
  const own = new Container()
  own.transient('Logger', Listed)
  // @ts-expect-error the list and the constructor disagree
  own.transient('Logger', Swapped)
})
