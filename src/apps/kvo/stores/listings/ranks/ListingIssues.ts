import { makeAutoObservable } from 'mobx'
import type { AppState } from '../../AppState'
import type { Auth } from '../../auth/Auth'
import type { ListingFeedback } from '../ListingFeedback'

/** `Nla`: reported as no longer available. */
export const IssueType = { Nla: 'NLA' } as const

export interface IssueCount {
  type: string
  count: number
}

const none: readonly IssueCount[] = [{ type: IssueType.Nla, count: 0 }]

/** How many of the agent's listings need attention, and why. */
export class ListingIssues {
  issues = none
  /** Of the issues that the list is narrowed to; empty without any. */
  appliedFilterName = ''
  private counting = {}

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly listingFeedback: ListingFeedback
  ) {
    makeAutoObservable<ListingIssues, 'counting'>(
      this,
      { authStore: false, appStateStore: false, listingFeedback: false, counting: false },
      { autoBind: true, deep: false }
    )
  }

  get count(): number {
    return this.issues.reduce((sum, { count }) => sum + count, 0)
  }

  async fetchAndUpdateListingIssues(): Promise<void> {
    const mine = {}
    this.counting = mine
    const issues = await Promise.all(
      this.issues.map(async issue => {
        const counter = this.counterOf(issue.type)
        // What cannot be read stays as it was.
        return { ...issue, count: (await counter?.()) ?? issue.count }
      })
    )
    // A later count, or the next agent, has come in between.
    if (this.counting === mine) this.updateListingIssues(issues)
  }

  updateListingIssues(issues: readonly IssueCount[]) {
    this.issues = issues
  }

  applyListingIssuesFilter(name: string) {
    this.appliedFilterName = name
  }

  resetListingIssuesFilter() {
    this.appliedFilterName = ''
  }

  clear() {
    this.counting = {}
    this.issues = none
    this.resetListingIssuesFilter()
  }

  private counterOf(type: string): (() => Promise<number | undefined>) | undefined {
    return type === IssueType.Nla ? this.listingFeedback.getFeedbackPromptCount : undefined
  }
}
