import { makeAutoObservable } from 'mobx'
import { hydrate } from '../../../stores/persist'
import type { TourStep } from '../constants'

/** Leads the agent through a tour of a screen, once. */
export class CoachmarksService {
  steps: readonly TourStep[] = []
  currentStepIndex = 0
  /** The phone remembers it. */
  isCompleted = false
  /** Completes when it is known whether the agent has seen the tour before. */
  restored: Promise<void> = Promise.resolve()
  /** The steps, counted from 1, whose element is on the screen. */
  private readonly drawn = new Map<number, number>()

  constructor(key: string) {
    makeAutoObservable<CoachmarksService, 'drawn'>(
      this,
      { restored: false, drawn: false },
      { autoBind: true, deep: false }
    )
    this.initialize(key)
  }

  initialize(key: string) {
    this.restored = hydrate(key, this, ['isCompleted'])
  }

  /** As the agent counts them: what the screen lacks is no step. */
  progress(): { currentStep: number; totalSteps: number } {
    const shown = this.steps.flatMap((_, index) => (this.drawn.get(index + 1) ? index : []))
    return { currentStep: shown.indexOf(this.currentStepIndex) + 1, totalSteps: shown.length }
  }

  get totalSteps(): number {
    return this.steps.length
  }

  /** A negative index counts from the end. */
  get current(): TourStep | undefined {
    return this.steps.at(this.currentStepIndex)
  }

  start(steps: readonly TourStep[]) {
    this.steps = steps
    this.currentStepIndex = 0
  }

  next(): number {
    return this.currentStepIndex++
  }

  previous(): number {
    return this.currentStepIndex--
  }

  reset() {
    this.currentStepIndex = 0
    this.steps = []
  }

  complete() {
    this.reset()
    this.isCompleted = true
  }

  /** Starts the tour for an agent who has not seen it. Gives a way to call it off, for when the screen goes first. */
  begin(steps: readonly TourStep[]): () => void {
    let isWanted = true
    void this.restored.then(() => {
      if (!isWanted || this.isCompleted || steps.length === 0) return
      this.start(steps)
      this.passOver()
    })
    return () => {
      isWanted = false
      this.reset()
    }
  }

  /** Goes on to the next step that can be shown; behind the last one, the tour is over. */
  proceed() {
    this.next()
    this.passOver()
  }

  /** Tells that the element of a step is on the screen. Gives a way to take that back. */
  place(step: number): () => void {
    const change = (by: number) => this.drawn.set(step, (this.drawn.get(step) ?? 0) + by)
    change(1)
    return () => void change(-1)
  }

  private passOver() {
    while (this.currentStepIndex < this.totalSteps && !this.drawn.get(this.currentStepIndex + 1)) this.next()
    if (this.currentStepIndex >= this.totalSteps) this.complete()
  }
}
