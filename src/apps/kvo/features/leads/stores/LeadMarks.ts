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
  /**
   * Counter that puts requests and marks (read or contacted) in order. Not a timestamp, because the phone's clock may
   * be set back.
   */
  private sequence = 0

  nextSequence(): number {
    return ++this.sequence
  }

  add(leadId: string, done: Mark['done']) {
    const before = this.marks.get(leadId)?.done
    this.marks.set(leadId, { at: Date.now(), sequence: this.nextSequence(), done: { ...before, ...done } })
  }

  /** Marks a lead from a response as read or contacted if that happened after the request was sent. */
  applyToResponse(lead: LeadRecord, sequence: number): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.sequence > sequence ? { ...lead, ...mark.done } : lead
  }

  /**
   * Applies the read and contacted marks to a copy of a lead from another store. Ignores marks that are older than the
   * enquirer's last message.
   */
  applyToCopy(lead: LeadRecord): LeadRecord {
    const mark = this.marks.get(lead.leadId)
    return mark && mark.at >= Date.parse(lead.updatedOn) ? { ...lead, ...mark.done } : lead
  }

  clear() {
    this.marks.clear()
  }
}
