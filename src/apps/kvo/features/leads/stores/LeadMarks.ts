import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { observable } from 'mobx'

interface Mark {
  at: number
  moment: number
  done: { isRead: true; isContacted?: true }
}

/** Which leads the agent has read or contacted since signing in, and when. Other screens may show the same leads. */
export class LeadMarks {
  private readonly marks = observable.map<string, Mark>({}, { deep: false })
  /** Orders requests and marks. Timestamps wouldn't do, because the phone's clock may be set back. */
  private moment = 0

  nextMoment(): number {
    return ++this.moment
  }

  add(leadId: string, done: Mark['done']) {
    const before = this.marks.get(leadId)?.done
    this.marks.set(leadId, { at: Date.now(), moment: this.nextMoment(), done: { ...before, ...done } })
  }

  /** Adds what the agent has done with the lead since the request was sent, which the response can't know. */
  onAnswer(lead: LeadRecord, moment: number): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.moment > moment ? { ...lead, ...mark.done } : lead
  }

  /** For leads that other features have loaded. A lead whose enquirer has written again since is unread. */
  onCopy(lead: LeadRecord): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.at >= Date.parse(lead.updatedOn) ? { ...lead, ...mark.done } : lead
  }

  clear() {
    this.marks.clear()
  }
}
