import { makeAutoObservable, runInAction } from 'mobx'
import { defer, firstValueFrom, type ObservableInput } from 'rxjs'

/** One thing that a store loads, once at a time: who asks while it runs gets nothing and doesn't wait. */
export class Load {
  isRunning = false
  /** The last time that it ran, and not while it runs anew. */
  hasFailed = false

  constructor() {
    makeAutoObservable(this)
  }

  /** Never fails. What is done with the answer or the failure changes together with `isRunning`, in one action. */
  async run<T>(
    ask: () => ObservableInput<T>,
    onAnswer: (answer: T) => void,
    onFailure: (error: unknown) => void,
  ): Promise<void> {
    if (this.isRunning) return
    this.isRunning = true
    this.hasFailed = false
    try {
      const answer = await firstValueFrom(defer(ask))
      this.end(() => onAnswer(answer))
    } catch (error) {
      // An answer that can't be read is a failure too.
      this.end(() => {
        this.hasFailed = true
        onFailure(error)
      })
    }
  }

  private end(change: () => void) {
    runInAction(() => {
      this.isRunning = false
      change()
    })
  }
}
