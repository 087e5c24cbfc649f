/*
 * Feeds the use case a prepared answer with and without tasks.
 */
import { firstValueFrom } from 'rxjs'
import { resolve, startSignedIn } from '@/testing/startApp'

test('the days of a streak become dates; a streak without tasks stays as it is', async () => {
  const { sandbox } = await startSignedIn()
  const streaks = [{ id: 'a', tasks: [{ id: 't', day: '2024-05-01 00:00:00 +0000 UTC' }] }, { id: 'b' }]
  sandbox.fail('/game/v1/daily-streak', { status: 200, body: streaks })
  // Months count from 0 in Date, so 4 is May: the expected day is midnight on 1 May, local time.
  expect(await firstValueFrom(resolve('GetActiveStreaksUseCase').call())).toEqual([
    { id: 'a', tasks: [{ id: 't', day: new Date(2024, 4, 1) }] },
    { id: 'b' },
  ])
})
