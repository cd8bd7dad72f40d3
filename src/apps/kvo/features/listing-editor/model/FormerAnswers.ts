import { isLooselyEqual } from '@core/network/mergeChanges'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'
import { createSerializer } from '../record/createSerializer'
import type { ListingRecord } from '../record/ListingRecord'
import { isRoom, ROOM_MARK } from '../record/listingType'
import { addressOf } from '../record/location'
import { read, write } from '../record/paths'
import { hidesExactLocation } from '../record/propertyType'
import type { AddressRecord } from '../record/Serializer'
import { applicablePaths } from '../rules/clearOutdatedAnswers'
import { isBusiness, propertyOf } from '../rules/propertyOf'
import type { RuleSet } from '../rules/RuleSet'
import { copyOf } from './completeRecord'

/** Used like the path of an answer, but for the listing's building. All other answers are about the home there. */
export const BUILDING = 'building'

/** What else an answer depends on: a sale price isn't a rent, and each region has its own districts. */
const dependencies: Partial<Record<string, (listing: ListingRecord, addresses: readonly AddressRecord[]) => unknown>> =
  {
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

  /** Call this before an answer changes. `restoreFor` then restores earlier answers in the changed listing. */
  beginChange(
    question: string,
    answer: unknown,
    before: ListingRecord,
    config: RuleSet,
    addresses: readonly AddressRecord[]
  ) {
    this.addresses = addresses
    this.recordMasks(before)
    const knownKeys = this.remember(before, applicablePaths(before, config)).add(this.keyOf(question, before))
    if (question === BUILDING) this.homes.set(String(answer), { home: before, answers: this.answers })
    else this.answers.set(`${question}: ${answer}`, read(before, question))
    return {
      restoreFor: (next: unknown, changed: ListingRecord): ListingRecord => {
        const own = `${question}: ${next}`
        let now = copyOf(changed)
        if (question === BUILDING) now = this.moveTo(String(next), now, config)
        else {
          if (this.answers.has(own)) write(now, question, this.answers.get(own))
          this.answers.set(this.keyOf(question, now), read(now, question))
          now = this.restore(now, config, knownKeys)
        }
        if (now.location?.maskLocation && !hidesExactLocation(now)) {
          now.location.maskLocation = this.chosenMasks.maskLocation === true
        }
        this.lastMasks = { ...now.location }
        return now
      }
    }
  }

  private keyOf(path: string, listing: ListingRecord): string {
    return `${path} of ${dependencies[path]?.(listing, this.addresses) ?? ''}`
  }

  private recordMasks(listing: ListingRecord) {
    const { location = {}, property } = listing
    const isAutomatic = (name: keyof Masks) =>
      this.lastMasks
        ? isLooselyEqual(location[name], this.lastMasks[name])
        : name === 'maskLocation' && hidesExactLocation(listing) && !property?.id
    for (const name of masks) if (!isAutomatic(name)) this.chosenMasks[name] = location[name]
  }

  /** Remembers the answers at these paths, and returns their keys. */
  private remember(listing: ListingRecord, paths: readonly string[]): Set<string> {
    const { group } = propertyOf(listing)
    const isAnswered = (path: string) => {
      const answer = read(listing, path)
      // Without a property group, an empty answer may only mean that the form hasn't asked.
      return answer !== ROOM_MARK && (group || !isLooselyEqual(answer, undefined))
    }
    const given = paths.filter(isAnswered)
    for (const path of given) this.answers.set(this.keyOf(path, listing), read(listing, path))
    return new Set(given.map(path => this.keyOf(path, listing)))
  }

  /**
   * Restores answers that the form asks for again. Those in `knownKeys` were there before the change, and stay as it
   * left them.
   */
  private restore(listing: ListingRecord, config: RuleSet, knownKeys: ReadonlySet<string> = new Set()): ListingRecord {
    const now = copyOf(listing)
    for (const path of applicablePaths(listing, config)) {
      const key = this.keyOf(path, now)
      if (knownKeys.has(key) || !this.answers.has(key)) continue
      const answer = this.answers.get(key)
      if (!isLooselyEqual(read(now, path), answer)) write(now, path, answer)
    }
    // A restored answer may make the form ask for others.
    return isLooselyEqual(now, listing) ? now : this.restore(now, config, knownKeys)
  }

  private moveTo(place: string, moved: ListingRecord, config: RuleSet): ListingRecord {
    const former = this.homes.get(place)
    if (former) this.answers = former.answers
    // Entering a building by hand removes nothing else from the form.
    else if (moved.property?.id) this.answers = new Map()
    for (const key of this.answers.keys()) if (isOfBuilding(key)) this.answers.delete(key)
    if (!former) return moved
    const { home } = former
    this.remember(home, applicablePaths(home, config).filter(isOfBuilding))
    const { id, statusCode, agent, media } = moved
    const restored = copyOf({ ...home, id, statusCode, agent, media: { ...home.media, ...media } })
    // The agent may have changed the listing type meanwhile.
    const { name, field = '' } = config.fieldsMap.listingType?.serializer ?? {}
    const type = createSerializer(name, field)
    const offer = type.deserialize(moved)
    if (type.deserialize(home) !== offer) type.serialize(restored, offer)
    const now = this.restore(restored, config)
    for (const name of masks) if (this.chosenMasks[name] === true) now.location = { ...now.location, [name]: true }
    return now
  }
}
