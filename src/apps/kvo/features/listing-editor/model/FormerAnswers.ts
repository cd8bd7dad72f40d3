import { isLooselyEqual } from '@core/network/mergeChanges'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'
import { createSerializer } from '../record/createSerializer'
import type { ListingRecord } from '../record/ListingRecord'
import { isRoom, ROOM_MARK } from '../record/listingType'
import { addressOf } from '../record/location'
import { read, write } from '../record/paths'
import { isShownRoughly } from '../record/propertyType'
import type { AddressRecord } from '../record/Serializer'
import { askedPaths } from '../rules/emptyHidden'
import { isBusiness, propertyOf } from '../rules/propertyOf'
import type { RuleSet } from '../rules/RuleSet'
import { copyOf } from './completeRecord'

/** Stands for the listing's building. All other answers are about the home there. */
export const PLACE = 'place'

/** What else an answer depends on: a sale price isn't a rent, and each region has its own districts. */
const subjects: Partial<Record<string, (listing: ListingRecord, addresses: readonly AddressRecord[]) => unknown>> = {
  '$.price.value': listing =>
    listing.subTypeCode === ListingTypeCodes.Opt ? listing.subTypeCode : isRoom(listing) ? 'ROOM' : listing.typeCode,
  '$.sizes.floorArea': isRoom,
  '$.propertyUnit.features': isBusiness,
  '$.propertyUnit.furnishingCode': isBusiness,
  '$.property.typeCode': ({ property }) => property?.typeGroup,
  '$.location.districtCode': ({ location }) => location?.regionCode,
  '$.location.streetNumber': (listing, addresses) =>
    addressOf(listing, addresses)?.external_id ?? listing.location?.postalCode,
  '$.location.areaCode': ({ location }) => location?.districtCode
}

const isOfBuilding = (path: string) => /^\$\.(location|property)\./.test(path)

/** Flags for what buyers can't see. The app also sets them by itself. */
const masks = ['maskUnitNumber', 'maskLocation'] as const
type Masks = Partial<Record<(typeof masks)[number], unknown>>

type Answers = Map<string, unknown>

/** Remembers the agent's latest answers, and restores them when the form asks for them again. */
export class FormerAnswers {
  private answers: Answers = new Map()
  /** Listings as the agent left them, by building. */
  private readonly homes = new Map<string, { home: ListingRecord; answers: Answers }>()
  /** Flags set by the agent, not by the app. */
  private readonly chosenMasks: Masks = {}
  private lastMasks?: Masks
  /** Addresses of the listing's project. */
  private addresses: readonly AddressRecord[] = []

  /** Call this before an answer changes. `turnTo` then restores earlier answers in the changed listing. */
  leave(
    question: string,
    answer: unknown,
    before: ListingRecord,
    config: RuleSet,
    addresses: readonly AddressRecord[]
  ) {
    this.addresses = addresses
    this.noteMasks(before)
    const known = this.remember(before, askedPaths(before, config)).add(this.keyOf(question, before))
    if (question === PLACE) this.homes.set(String(answer), { home: before, answers: this.answers })
    else this.answers.set(`${question}: ${answer}`, read(before, question))
    return {
      turnTo: (next: unknown, changed: ListingRecord): ListingRecord => {
        const own = `${question}: ${next}`
        let now = copyOf(changed)
        if (question === PLACE) now = this.moveTo(String(next), now, config)
        else {
          if (this.answers.has(own)) write(now, question, this.answers.get(own))
          this.answers.set(this.keyOf(question, now), read(now, question))
          now = this.recall(now, config, known)
        }
        if (now.location?.maskLocation && !isShownRoughly(now)) {
          now.location.maskLocation = this.chosenMasks.maskLocation === true
        }
        this.lastMasks = { ...now.location }
        return now
      }
    }
  }

  private keyOf(path: string, listing: ListingRecord): string {
    return `${path} of ${subjects[path]?.(listing, this.addresses) ?? ''}`
  }

  private noteMasks(listing: ListingRecord) {
    const { location = {}, property } = listing
    const isByItself = (name: keyof Masks) =>
      this.lastMasks
        ? isLooselyEqual(location[name], this.lastMasks[name])
        : name === 'maskLocation' && isShownRoughly(listing) && !property?.id
    for (const name of masks) if (!isByItself(name)) this.chosenMasks[name] = location[name]
  }

  /** Remembers the answers at these paths, and returns their keys. */
  private remember(listing: ListingRecord, paths: readonly string[]): Set<string> {
    const { group } = propertyOf(listing)
    const isGiven = (path: string) => {
      const answer = read(listing, path)
      // Without a property group, an empty answer may only mean that the form hasn't asked.
      return answer !== ROOM_MARK && (group || !isLooselyEqual(answer, undefined))
    }
    const given = paths.filter(isGiven)
    for (const path of given) this.answers.set(this.keyOf(path, listing), read(listing, path))
    return new Set(given.map(path => this.keyOf(path, listing)))
  }

  /**
   * Restores answers that the form asks for again. Those in `known` were there before the change, and stay as it left
   * them.
   */
  private recall(listing: ListingRecord, config: RuleSet, known: ReadonlySet<string> = new Set()): ListingRecord {
    const now = copyOf(listing)
    for (const path of askedPaths(listing, config)) {
      const key = this.keyOf(path, now)
      if (known.has(key) || !this.answers.has(key)) continue
      const answer = this.answers.get(key)
      if (!isLooselyEqual(read(now, path), answer)) write(now, path, answer)
    }
    // A restored answer may make the form ask for others.
    return isLooselyEqual(now, listing) ? now : this.recall(now, config, known)
  }

  private moveTo(place: string, moved: ListingRecord, config: RuleSet): ListingRecord {
    const former = this.homes.get(place)
    if (former) this.answers = former.answers
    // Entering a building by hand removes nothing else from the form.
    else if (moved.property?.id) this.answers = new Map()
    for (const key of this.answers.keys()) if (isOfBuilding(key)) this.answers.delete(key)
    if (!former) return moved
    const { home } = former
    this.remember(home, askedPaths(home, config).filter(isOfBuilding))
    const { id, statusCode, agent, media } = moved
    const back = copyOf({ ...home, id, statusCode, agent, media: { ...home.media, ...media } })
    // The agent may have changed the listing type meanwhile.
    const { name, field = '' } = config.fieldsMap.listingType?.serializer ?? {}
    const type = createSerializer(name, field)
    const offer = type.deserialize(moved)
    if (type.deserialize(home) !== offer) type.serialize(back, offer)
    const now = this.recall(back, config)
    for (const name of masks) if (this.chosenMasks[name] === true) now.location = { ...now.location, [name]: true }
    return now
  }
}
