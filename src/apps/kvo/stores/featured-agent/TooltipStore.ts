import { makeAutoObservable } from 'mobx'

/** How far the agent has come in the tour of tooltips, and whether they know the one for leads. */
export class TooltipStore {
  currentStep = 0
  maxSteps = 0
  leadDisplayAttempts = 0
  completedLeadTooltip = false
  /** Since the app was started. */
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
