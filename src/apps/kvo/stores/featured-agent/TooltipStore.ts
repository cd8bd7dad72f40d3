import { makeAutoObservable } from 'mobx'

/** The agent's progress in the app's tooltip tours, such as the tour of the leads tab. */
export class TooltipStore {
  currentStep = 0
  maxSteps = 0
  leadDisplayAttempts = 0
  completedLeadTooltip = false
  /** Whether a tour has been completed since the app was last started. */
  completedOnce = false

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  clearSteps() {
    this.currentStep = 0
  }

  clear() {
    this.currentStep = 0
    this.maxSteps = 0
    this.leadDisplayAttempts = 0
    this.completedLeadTooltip = false
  }
}
