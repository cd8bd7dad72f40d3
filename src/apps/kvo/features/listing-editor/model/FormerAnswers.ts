import { carryOver, isAlike } from '@core/network/carryOver'
import { isRecord } from '@platform/isRecord'
import type { ListingRecord } from '../record/ListingRecord'
import { hiddenOf } from '../record/property'
import { isHiddenByAgent } from '../record/propertyType'

interface Departure {
  question: string
  answer: unknown
  /** With the former answer, and right after it was changed. */
  before: ListingRecord
  after: ListingRecord
  /** As a save would leave that: without what is not asked any more. */
  saved: ListingRecord
}

/** Where the listing is: all other answers are about the home there. */
export const PLACE = 'place'

/** Of `kept`, takes what had a value in `known`; all else is as in `others`. A list is one value. */
function keepKnown(known: unknown, kept: unknown, others: unknown): unknown {
  if (!isRecord(known)) return isAlike(known, undefined) ? others : kept
  const [own, rest] = [isRecord(kept) ? kept : {}, isRecord(others) ? others : {}]
  const names = Object.keys({ ...rest, ...known })
  return Object.fromEntries(names.map(name => [name, keepKnown(known[name], own[name], rest[name])]))
}

const memberOf = (record: unknown, name: string) => (isRecord(record) ? record[name] : undefined)

/** What had gone does not come back where the agent has given something else since, which goes with this answer, too. */
function keepNewer(gone: unknown, before: unknown, now: unknown, given: unknown): unknown {
  if (!isRecord(given)) {
    const isNewer = isAlike(gone, undefined) && !isAlike(now, undefined) && isAlike(now, before)
    return isNewer ? now : given
  }
  const members = Object.entries(given).map(([name, value]) => [
    name,
    keepNewer(memberOf(gone, name), memberOf(before, name), memberOf(now, name), value)
  ])
  return Object.fromEntries(members)
}

/** What went from the record together with an answer. It comes back when the agent returns to that one. */
export class FormerAnswers {
  private departures: Departure[] = []

  leave(departure: Departure): void {
    const others = this.departures.filter(({ question }) => departure.question !== PLACE || question === PLACE)
    this.departures = [...others, departure]
  }

  /**
   * Gives the record with all that had gone since the agent left this answer. `now` is the record with the answer, which
   * may have emptied what was known already `before` that.
   */
  return(question: string, answer: unknown, before: ListingRecord, now: ListingRecord): ListingRecord {
    const own = this.departures.filter(each => each.question === question)
    const last = own.findLastIndex(each => isAlike(each.answer, answer))
    const undone = last < 0 ? [] : own.slice(last)
    const [first] = undone
    if (!first) {
      // A house that was chosen by mistake must not uncover the home.
      const isHidden = before.location?.maskLocation && own.some(each => isHiddenByAgent(each.before))
      return isHidden ? { ...now, location: { ...now.location, maskLocation: true } } : now
    }
    const undo = (listing: ListingRecord) =>
      undone.reduceRight((record, departure) => carryOver(departure.saved, departure.before, record), listing)
    const given = keepKnown(first.before, undo(before), undo(now)) as ListingRecord
    if (question !== PLACE) return keepNewer(first.after, before, now, given) as ListingRecord
    // What was shown of a home elsewhere says nothing of this one.
    return { ...given, location: { ...given.location, ...hiddenOf(first.before) } }
  }
}
