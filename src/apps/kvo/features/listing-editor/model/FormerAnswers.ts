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

/** Question key for the listing's building. All other questions are identified by the path of their answer. */
export const BUILDING = 'building'

/**
 * Functions that return the value on which an answer depends, by the answer's path. For example, a price depends on the
 * listing type, because a sale price isn't a rent.
 */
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

/** Flags that hide the unit number and the exact location from buyers. The app also sets them automatically. */
const masks = ['maskUnitNumber', 'maskLocation'] as const
type Masks = Partial<Record<(typeof masks)[number], unknown>>

type Answers = Map<string, unknown>

/** Remembers the agent's latest answers, and restores them when the form asks for them again. */
export class FormerAnswers {
  private answers: Answers = new Map()
  /** The listing and the answers from before a change of building, by the previous building's project ID or name. */
  private readonly homes = new Map<string, { home: ListingRecord; answers: Answers }>()
  /** Values of the `masks` flags (what to hide from buyers) that the agent has set, without those set by the app. */
  private readonly chosenMasks: Masks = {}
  /** The listing after the latest change of an option or the building. */
  private last?: ListingRecord
  /** Addresses of the listing's project. */
  private addresses: readonly AddressRecord[] = []

  /**
   * Remembers the current answers before one of them changes. Call the returned `restoreFor` with the new answer to
   * restore earlier answers that fit it.
   */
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
          // A price entered before any listing type was selected belongs to the first one.
          if (question === '$.typeCode' && !answer) {
            this.answers.set(this.keyOf('$.price.value', now), read(before, '$.price.value'))
          }
          now = this.restore(now, config, knownKeys)
        }
        if (now.location?.maskLocation && !hidesExactLocation(now)) {
          now.location.maskLocation = this.chosenMasks.maskLocation === true
        }
        this.last = now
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
      this.last
        ? isLooselyEqual(location[name], this.last.location?.[name])
        : name === 'maskLocation' && hidesExactLocation(listing) && !property?.id
    for (const name of masks) if (!isAutomatic(name)) this.chosenMasks[name] = location[name]
  }

  /** Remembers the answers at these paths, and returns the keys under which they are stored in `answers`. */
  private remember(listing: ListingRecord, paths: readonly string[]): Set<string> {
    const { group } = propertyOf(listing)
    const isEmpty = (record: ListingRecord, path: string) => isLooselyEqual(read(record, path), undefined)
    const isAnswered = (path: string) =>
      read(listing, path) !== ROOM_MARK &&
      // While the property group is unknown, the form may not have shown all fields yet. Ignore empty answers then,
      // unless the agent has deleted them since the latest change.
      (group || !isEmpty(listing, path) || !isEmpty(this.last ?? {}, path))
    const given = paths.filter(isAnswered)
    for (const path of given) this.answers.set(this.keyOf(path, listing), read(listing, path))
    return new Set(given.map(path => this.keyOf(path, listing)))
  }

  /**
   * Restores remembered answers to questions that the form shows again after a change. Skips questions in `knownKeys`,
   * which the form already showed before the change.
   */
  private restore(listing: ListingRecord, config: RuleSet, knownKeys: ReadonlySet<string> = new Set()): ListingRecord {
    const now = copyOf(listing)
    for (const path of applicablePaths(listing, config)) {
      const key = this.keyOf(path, now)
      if (knownKeys.has(key) || !this.answers.has(key)) continue
      const answer = this.answers.get(key)
      if (!isLooselyEqual(read(now, path), answer)) write(now, path, answer)
    }
    // Repeat this, because a restored answer may make the form show other questions.
    return isLooselyEqual(now, listing) ? now : this.restore(now, config, knownKeys)
  }

  private moveTo(place: string, moved: ListingRecord, config: RuleSet): ListingRecord {
    const former = this.homes.get(place)
    if (former) this.answers = former.answers
    // The agent has chosen this building for the first time. If it is a project, forget all earlier answers. If it was
    // entered by hand, only forget those about the previous building.
    else if (moved.property?.id) this.answers = new Map()
    for (const key of this.answers.keys()) if (isOfBuilding(key)) this.answers.delete(key)
    if (!former) return moved
    const { home } = former
    this.remember(home, applicablePaths(home, config).filter(isOfBuilding))
    const { id, statusCode, agent, media } = moved
    const restored = copyOf({ ...home, id, statusCode, agent, media: { ...home.media, ...media } })
    // Keep the current listing type, because the agent may have changed it since these answers were remembered.
    const { name, field = '' } = config.fieldsMap.listingType?.serializer ?? {}
    const type = createSerializer(name, field)
    const offer = type.deserialize(moved)
    if (type.deserialize(home) !== offer) type.serialize(restored, offer)
    const now = this.restore(restored, config, new Set([this.keyOf(field, restored)]))
    for (const name of masks) if (this.chosenMasks[name] === true) now.location = { ...now.location, [name]: true }
    return now
  }
}
