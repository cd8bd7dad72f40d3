import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { observable } from 'mobx'

interface Mark {
  at: number
  sequence: number
  done: { isRead: true; isContacted?: true }
}

/**
 * Remembers which leads the agent has read or contacted since signing in, because other screens may show older copies
 * of the same leads.
 */
export class LeadMarks {
  private readonly marks = observable.map<string, Mark>({}, { deep: false })
  /** Number of the last request or mark. Timestamps wouldn't do, because the phone's clock may be set back. */
  private sequence = 0

  nextSequence(): number {
    return ++this.sequence
  }

  add(leadId: string, done: Mark['done']) {
    const before = this.marks.get(leadId)?.done
    this.marks.set(leadId, { at: Date.now(), sequence: this.nextSequence(), done: { ...before, ...done } })
  }

  /** Adds what the agent has done with the lead since the request was sent, which the response can't know. */
  applyToResponse(lead: LeadRecord, sequence: number): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.sequence > sequence ? { ...lead, ...mark.done } : lead
  }

  /** Adds the marks to a lead that another feature has loaded, unless the enquirer has written again since. */
  applyToCopy(lead: LeadRecord): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.at >= Date.parse(lead.updatedOn) ? { ...lead, ...mark.done } : lead
  }

  clear() {
    this.marks.clear()
  }
}
