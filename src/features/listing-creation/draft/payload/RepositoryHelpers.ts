import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { NothingDone } from '@core/network/errors'
import { BuildProfile } from '@platform/BuildProfile'
import { isRecord } from '@platform/isRecord'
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

const longestHeadline = 70

const mainLocale = (profile: BuildProfile) => (profile === BuildProfile.Thailand ? 'th' : 'en')

/** There is nothing to send yet. */
export class MissingTextError extends NothingDone {
  override name = 'MissingTextError'
}

/** Alone before a dash, B, G, M and P are floors of their own. Any other letter is a block. */
const typedFloor = /^\s*(?:(?:#|l|lv|lvl|level|f|fl|floor|tingkat|aras|ชั้น(?:ที่)?)[\s.:]*|[ac-fh-lnoq-z]\s*-\s*)?(\d+)/i
/** "#12-05" and "12-05", but not "10-12", which may be three floors. */
const typedUnit = /^\s*(?:#\s*\w+\s*-\s*|\d+\s*-\s*(?=0))(\w+)/

/** The service knows digits alone: "13A" is 13 to it, but "B2" and "LG2" must not become the second floor. */
function sanitizeFloor(floor?: Text): string | undefined {
  return floor?.match(typedFloor)?.[1]?.padStart(2, '0')
}

/** Some agents name the unit with its floor. */
function unitOf({ locationAddressFloor: floor, locationAddressUnit: unit }: Unit): Text {
  return unit || floor?.match(typedUnit)?.[1]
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

/** Without absent members, and without records that have no others. Lists stay, also empty ones. */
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

/** The first text in the build's main language or brand, or the one in the other. */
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
  return textsOf(draft, 'Headline').map(each => ({ ...each, text: each.text.slice(0, longestHeadline) }))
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

/** What payloads are made with, and listings are read with. */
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
