/*
 * Checks that a load runs once at a time, and that a failed question, a missing answer and an
 * unreadable one all end it in the same way. The first test holds the answer back with a `Subject`
 * and records with `autorun` what an observer sees.
 */
import { autorun } from 'mobx'
import { type ObservableInput, of, Subject, throwError } from 'rxjs'
import { Load } from './Load'

test('a second run while one is under way asks nothing, and readers see the answer together with the end', async () => {
  const load = new Load()
  const answers = new Subject<string>()
  const ask = jest.fn(() => answers)
  const seen: [boolean, string][] = []
  let text = ''
  autorun(() => seen.push([load.isRunning, text]))
  const run = () =>
    load.run(
      ask,
      answer => {
        text = answer
      },
      fail,
    )
  const first = run()
  // Resolves at once although no answer has come: a second caller isn't made to wait for the
  // first.
  await run()
  answers.next('done')
  await first
  expect(ask).toHaveBeenCalledTimes(1)
  // There is no entry `[false, '']` at the end. `text` isn't observable itself, but the observer
  // runs only after the whole action, when both have changed.
  expect(seen).toEqual([
    [false, ''],
    [true, ''],
    [false, 'done'],
  ])
})

test.each<[string, () => ObservableInput<unknown>]>([
  ['an answer that never comes', () => throwError(() => new Error('offline'))],
  ['a question that can not be asked', () => fail()],
  ['an answer that can not be read', () => of('not what was expected')],
])('%s ends the load as a failure', async (_what, ask) => {
  const load = new Load()
  const onFailure = jest.fn()
  // `fail` stands here as the reader of the answer, so only the third case gets as far as calling
  // it.
  await load.run(ask, fail, onFailure)
  expect(onFailure).toHaveBeenCalledWith(expect.any(Error))
  expect(load.isRunning).toBe(false)
})

function fail(): never {
  throw new Error('failed')
}
