import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { NotDoneError } from '@core/network/errors'
import { BuildProfile } from '@platform/build/BuildProfile'
import { isRecord } from '@platform/network/isRecord'
import type { Listing, ListingText } from '@service/wrapper-listings/Listing'
import { Marketplace } from '@service/wrapper-listings/Marketplace'

type Draft = Pick<
  ListingCreationEntity,
  | `${'primary' | 'secondary'}${'Headline' | 'Description'}${'Text' | 'Locale' | 'Brand'}`
  | 'propertyName'
  | 'alternatePropertyName'
>
type Unit = Pick<ListingCreationEntity, 'locationAddressFloor' | 'locationAddressUnit'>
type Text = string | null | undefined

const maxHeadlineLength = 70

const mainLocale = (profile: BuildProfile) => (profile === BuildProfile.Thailand ? 'th' : 'en')

/** Thrown if a draft can't be sent yet, because it lacks a headline or a description. */
export class MissingTextError extends NotDoneError {
  override name = 'MissingTextError'
}

/** Finds the floor in the agent's text. Before a dash, B, G, M and P are floors, and other letters are blocks. */
const floorPattern = /^\s*(?:(?:#|l|lv|lvl|level|f|fl|floor|tingkat|aras|ชั้น(?:ที่)?)[\s.:]*|[ac-fh-lnoq-z]\s*-\s*)?(\d+)/i
/** Finds the unit in "#12-05" and "12-05", but not in "10-12", which may be a range of floors. */
const unitPattern = /^\s*(?:#\s*\w+\s*-\s*|\d+\s*-\s*(?=0))(\w+)/

/**
 * Returns the floor as digits, because the service accepts nothing else. "13A" becomes 13, but "B2" and "LG2" must not
 * become the second floor.
 */
function sanitizeFloor(floor?: Text): string | undefined {
  return floor?.match(floorPattern)?.[1]?.padStart(2, '0')
}

/** Returns the unit number. If it is missing, looks in the floor field, where some agents enter both. */
function unitOf({ locationAddressFloor: floor, locationAddressUnit: unit }: Unit): Text {
  return unit || floor?.match(unitPattern)?.[1]
}

function stringToArray(codes?: Text): string[] | undefined {
  return codes ? codes.split(',') : undefined
}

function nullToUndefined<T>(value: T): T {
  if (value === null) return undefined as T
  if (Array.isArray(value)) return value.map(nullToUndefined) as T
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([name, each]) => [name, nullToUndefined(each)])) as T
}

/** Removes undefined properties, and objects that are empty without them. Keeps empty arrays. */
function removeEmpty<T>(value: T): T {
  if (Array.isArray(value)) {
    return value.map(removeEmpty).filter(each => each !== undefined) as T
  }
  if (!isRecord(value)) return value
  const members = Object.entries(value)
    .map(([name, each]) => [name, removeEmpty(each)] as const)
    .filter(([, each]) => each !== undefined)
  return (members.length > 0 ? Object.fromEntries(members) : undefined) as T
}

function getListerContact({ lister }: Pick<Listing, 'lister'>, type: string): string | undefined {
  return lister?.metaByType?.[lister.type]?.contacts?.find(contact => contact.type === type)?.value
}

/**
 * Returns a headline or a description. In Thailand, the primary text is in Thai, and the secondary one in English. In
 * other markets, the primary text is for the build's own marketplace, and the secondary one for the other marketplace.
 */
function getHeadlineDescription(
  listing: Pick<Listing, 'headlines' | 'descriptions'>,
  isPrimary: boolean,
  isHeadline: boolean,
  profile: BuildProfile = BuildProfile.current
): ListingText | undefined {
  const texts = isHeadline ? listing.headlines : listing.descriptions
  if (profile === BuildProfile.Thailand) return texts?.find(({ locale }) => locale === (isPrimary ? 'th' : 'en'))
  const isSembrio = profile === BuildProfile.Sembrio
  return texts?.find(({ brand }) => brand === (isSembrio === isPrimary ? Marketplace.Sbo : Marketplace.Kvo))
}

function buildUnverifiedProjectNames(
  { propertyName, alternatePropertyName }: Draft,
  profile: BuildProfile = BuildProfile.current
): Pick<ListingText, 'text' | 'locale'>[] | undefined {
  const names = [
    { locale: mainLocale(profile), text: propertyName?.trim() ?? '' },
    { locale: 'en', text: alternatePropertyName?.trim() ?? '' }
  ].filter(({ text }) => text)
  return names.length > 0 ? names : undefined
}

function convertHeadline(draft: Draft): ListingText[] {
  return textsOf(draft, 'Headline').map(each => ({ ...each, text: each.text.slice(0, maxHeadlineLength) }))
}

function convertDescription(draft: Draft): ListingText[] {
  return textsOf(draft, 'Description')
}

function textsOf(draft: Draft, kind: 'Headline' | 'Description'): ListingText[] {
  const entry = (place: 'primary' | 'secondary') => {
    const text = draft[`${place}${kind}Text`]
    if (place === 'primary' && !text) throw new MissingTextError(`The listing has no ${kind.toLowerCase()}`)
    return {
      text: text?.trim() ?? '',
      locale: draft[`${place}${kind}Locale`] ?? undefined,
      brand: draft[`${place}${kind}Brand`] ?? undefined
    } as ListingText
  }
  return draft[`secondary${kind}Text`] ? [entry('primary'), entry('secondary')] : [entry('primary')]
}

export const RepositoryHelpers = {
  sanitizeFloor,
  unitOf,
  stringToArray,
  nullToUndefined,
  removeEmpty,
  getListerContact,
  getHeadlineDescription,
  buildUnverifiedProjectNames,
  convertHeadline,
  convertDescription
}
