import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { observable } from 'mobx'

interface Mark {
  at: number
  moment: number
  done: { isRead: true; isContacted?: true }
}

/** What the agent has done since the sign-in with leads that other screens may hold, too, and when. */
export class LeadMarks {
  private readonly marks = observable.map<string, Mark>({}, { deep: false })
  /** Numbers requests and marks in their order: the phone's clock may be set back. */
  private moment = 0

  nextMoment(): number {
    return ++this.moment
  }

  add(leadId: string, done: Mark['done']) {
    const before = this.marks.get(leadId)?.done
    this.marks.set(leadId, { at: Date.now(), moment: this.nextMoment(), done: { ...before, ...done } })
  }

  /** An answer does not know what the agent has done with the lead since the moment in which it was asked for. */
  onAnswer(lead: LeadRecord, moment: number): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.moment > moment ? { ...lead, ...mark.done } : lead
  }

  /** For leads that others have loaded. An enquirer who has written again since is unread again. */
  onCopy(lead: LeadRecord): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.at >= Date.parse(lead.updatedOn) ? { ...lead, ...mark.done } : lead
  }

  clear() {
    this.marks.clear()
  }
}
