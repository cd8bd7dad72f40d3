import { carryOver, isAlike } from '@core/network/carryOver'
import type { ListingRecord } from '../record/ListingRecord'

interface Departure {
  question: string
  answer: unknown
  /** With the former answer, and right after it was changed. */
  before: ListingRecord
  after: ListingRecord
}

/** Where the listing is: all other answers are about the home there. */
export const PLACE = 'place'

/** What went from the record together with an answer. It comes back when the agent returns to that one. */
export class FormerAnswers {
  private departures: Departure[] = []

  leave(departure: Departure): void {
    const others = this.departures.filter(({ question }) => departure.question !== PLACE || question === PLACE)
    this.departures = [...others, departure]
  }

  /** Gives the record with all that had gone since the agent left this answer. */
  return(question: string, answer: unknown, listing: ListingRecord): ListingRecord {
    const own = this.departures.filter(each => each.question === question)
    const last = own.findLastIndex(each => isAlike(each.answer, answer))
    const undone = last < 0 ? [] : own.slice(last)
    return undone.reduceRight((record, { before, after }) => carryOver(after, before, record), listing)
  }
}
