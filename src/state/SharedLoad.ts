import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import {
  catchError,
  defer,
  EMPTY,
  firstValueFrom,
  lastValueFrom,
  map,
  type Observable,
  race,
  Subject,
  takeUntil,
  timer,
} from 'rxjs'

/** One thing that a store loads once for all who ask: they wait for the same answer, and later ones find it there. */
export class SharedLoad {
  hasLoaded = false
  /** For those who wait; null while nothing runs. It never fails. */
  running: Promise<void> | null = null

  private readonly cancelled = new Subject<void>()

  /** Nobody waits longer than the patience, in milliseconds; an answer that comes later still counts. */
  constructor(private readonly patience?: number) {
    makeAutoObservable<this, 'cancelled' | 'patience'>(this, {
      running: observableRef,
      cancelled: false,
      patience: false,
    })
  }

  /**
   * When forced it asks anew, and what ran until then changes nothing any more. An empty answer leaves all as it was.
   */
  run<T>(
    ask: () => Observable<T>,
    onAnswer: (answer: T) => void,
    onFailure: (error: unknown) => void,
    isForced = false,
  ): Promise<void> {
    if (!isForced && this.hasLoaded) return Promise.resolve()
    if (!isForced && this.running) return this.running
    this.cancelled.next()
    const end = (hasLoaded: boolean, change: () => void) =>
      runInAction(() => {
        this.hasLoaded = hasLoaded
        change()
      })
    const load = defer(ask).pipe(
      map(answer => end(true, () => onAnswer(answer))),
      catchError(error => {
        end(false, () => onFailure(error))
        return EMPTY
      }),
      takeUntil(this.cancelled),
    )
    const answer = lastValueFrom(load, { defaultValue: undefined })
    const waiting = this.patience ? firstValueFrom(race(answer, timer(this.patience))) : answer
    const running: Promise<void> = waiting.then(() => this.forget(running))
    this.running = running
    return running
  }

  /** Ends what runs and forgets what was loaded. */
  reset() {
    this.cancelled.next()
    this.running = null
    this.hasLoaded = false
  }

  /** Marks what is there as out of date, without ending a load that runs. */
  setHasLoaded(hasLoaded: boolean) {
    this.hasLoaded = hasLoaded
  }

  private forget(load: Promise<void>) {
    if (this.running === load) this.running = null
  }
}
