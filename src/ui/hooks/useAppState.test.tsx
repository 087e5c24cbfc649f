/*
 * Replaces the phone's app state events with a function that the tests call, and records what the
 * components' callbacks do in one shared list. The provider runs its real code in between, so the
 * list shows order, fresh callbacks and clean-up together.
 */
import { render } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { AppState, type AppStateStatus } from 'react-native'
import { AppStateProvider, useAppState } from './useAppState'

const calls: string[] = []
/**
 * Set when the provider subscribes, so it can be called only after a render.
 */
let changeTo: (state: string) => void

beforeEach(() => {
  // Emptied in place, because the components and the mock push to this same array.
  calls.length = 0
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeTo = state => listener(state as AppStateStatus)
    return { remove: () => calls.push('removed') }
  })
})

/** An observer, as screens are: React keeps old callbacks in these where a hook isn't careful. */
const Screen = observer(({ name }: { name: string }) => {
  useAppState({
    onStart: () => calls.push(`${name} starts`),
    onForeground: () => calls.push(`${name} returns`),
    onBackground: () => calls.push(`${name} leaves`),
  })
  return null
})

test('each component hears of every change through its latest callbacks, as long as it is there', () => {
  const draw = (...names: string[]) => (
    <AppStateProvider>
      {names.map((name, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same component gets another name
        <Screen key={position} name={name} />
      ))}
    </AppStateProvider>
  )
  const { rerender, unmount } = render(draw('one', 'two'))
  changeTo('inactive')
  // Inactive and background each count as leaving, so one trip away calls onBackground twice; the
  // state after them matches neither branch and calls nothing.
  changeTo('background')
  changeTo('extension')
  // Renames the first component and removes the second: the first doesn't start again, and the
  // second must no longer hear of changes.
  rerender(draw('new one'))
  changeTo('active')
  unmount()
  expect(calls).toEqual([
    'one starts',
    'two starts',
    'one leaves',
    'two leaves',
    'one leaves',
    'two leaves',
    'new one returns',
    'removed',
  ])
  // Two components share the provider's single subscription to the phone.
  expect(AppState.addEventListener).toHaveBeenCalledTimes(1)
})

test('outside the provider the hook says what is missing', () => {
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => render(<Screen name="lost" />)).toThrow('useAppStateContext must be used within AppStateProvider')
})
