import { makeAutoObservable } from 'mobx'
import { hydrate } from '../../../stores/persist'
import type { TourStep } from '../constants'

/** Shows the agent a tour of a screen, but only once. */
export class CoachmarksService {
  steps: readonly TourStep[] = []
  currentStepIndex = 0
  /** Whether the agent has seen the tour. Stored on the phone. */
  isCompleted = false
  /** Resolves once we know whether the agent has seen the tour. */
  restored: Promise<void> = Promise.resolve()
  /** Number of mounted elements by step. Steps are counted from 1. */
  private readonly mountedElements = new Map<number, number>()

  constructor(key: string) {
    makeAutoObservable<CoachmarksService, 'mountedElements'>(
      this,
      { restored: false, mountedElements: false },
      { autoBind: true, deep: false }
    )
    this.initialize(key)
  }

  initialize(key: string) {
    this.restored = hydrate(key, this, ['isCompleted'])
  }

  /** Returns the progress to show, without steps that aren't on the screen. */
  progress(): { currentStep: number; totalSteps: number } {
    const shown = this.steps.flatMap((_, index) => (this.mountedElements.get(index + 1) ? index : []))
    return { currentStep: shown.indexOf(this.currentStepIndex) + 1, totalSteps: shown.length }
  }

  get totalSteps(): number {
    return this.steps.length
  }

  /** Current step of the tour. A negative `currentStepIndex` counts from the end. */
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

  /** Starts the tour if the agent hasn't seen it. Returns a function that cancels it when the screen closes. */
  startUnlessCompleted(steps: readonly TourStep[]): () => void {
    let isActive = true
    void this.restored.then(() => {
      if (!isActive || this.isCompleted || steps.length === 0) return
      this.start(steps)
      this.skipMissingSteps()
    })
    return () => {
      isActive = false
      this.reset()
    }
  }

  /** Shows the next step whose element is on the screen, or ends the tour if there is none. */
  proceed() {
    this.next()
    this.skipMissingSteps()
  }

  /** Registers an element that a tour step points to. Returns a function that unregisters the element. */
  registerElement(step: number): () => void {
    const change = (by: number) => this.mountedElements.set(step, (this.mountedElements.get(step) ?? 0) + by)
    change(1)
    return () => void change(-1)
  }

  private skipMissingSteps() {
    while (this.currentStepIndex < this.totalSteps && !this.mountedElements.get(this.currentStepIndex + 1)) this.next()
    if (this.currentStepIndex >= this.totalSteps) this.complete()
  }
}
