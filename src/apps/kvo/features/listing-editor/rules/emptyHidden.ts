import { comparer } from 'mobx'
import { capitalizeFirstLetter } from '../../../base/formats/strings'
import type { ListingRecord } from '../record/ListingRecord'
import { ROOM_MARK } from '../record/listingType'
import { read, write } from '../record/paths'
import { createAttribute } from './attributes/createAttribute'
import { FieldType, TypeOfAttributes as Kind } from './kinds'
import { propertyOf } from './propertyOf'
import type { FieldRule, RuleSet } from './RuleSet'

/** What decides whether a listing is asked something. Others hide what is known already. */
const questions = new Set<Kind>([
  Kind.Asked,
  Kind.OfGroup,
  Kind.PriceField,
  Kind.MaintenanceFee,
  Kind.FloorSizeField,
  Kind.UnitNumberField,
  Kind.ShowHighCeiling
])

interface Place {
  path: string
  /** The names of what its field, and the group of that, depend on. */
  attributes: readonly string[]
}

/** Some fields name a member, which stands in the record twice. */
const pathsOf = (field: string) =>
  field.startsWith('$.') ? [field] : [`$.${field}`, `$.localized${capitalizeFirstLetter(field)}`]

const placesOf = (
  { serializer, attributes = [], children = [] }: FieldRule,
  above: readonly string[] = []
): Place[] => {
  const all = [...above, ...attributes]
  const own = serializer ? pathsOf(serializer.field).map(path => ({ path, attributes: all })) : []
  return [...own, ...children.flatMap(child => placesOf(child, all))]
}

/** The unit number may come back, and buyers would see it. A private note is more than what it is filed under. */
const lasting = ['$.location.maskUnitNumber', '$.referenceNote']

function placesIn({ property }: ListingRecord, { fieldsMap, steps }: RuleSet): Place[] {
  // What a known building is like, its project says.
  const ofBuilding = property?.id && typeof steps.location === 'function' ? steps.location({ property: {} }) : []
  const asked = Object.values(fieldsMap).filter(({ name }) => !ofBuilding.includes(name))
  return asked.flatMap(field => placesOf(field))
}

const isShownIn =
  (listing: ListingRecord, { attributesMap }: RuleSet) =>
  (place: Place) =>
    !place.attributes.some(name => {
      const attribute = createAttribute(attributesMap[name])
      if (!attribute || !questions.has(attribute.is)) return false
      const action = attribute.isValid(undefined, listing) ? attribute.onSuccess : attribute.onAction
      return action?.type === FieldType.Hidden && Boolean(action.value)
    })

/** Where the answers stand that the listing is asked for: all, while nobody knows what it is. */
export function askedPaths(listing: ListingRecord, config: RuleSet): string[] {
  const places = placesIn(listing, config)
  const asked = propertyOf(listing).group ? places.filter(isShownIn(listing, config)) : places
  return [...new Set(asked.map(({ path }) => path))]
}

const isAnswered = (value: unknown) => value !== undefined && value !== null && value !== ''

/**
 * Takes out of a record what its listing is not asked any more, since it has become another kind. What the form has
 * never shown stays: others have written it.
 */
export function emptyHidden(record: ListingRecord, server: ListingRecord, config: RuleSet): void {
  // Nobody knows yet what it is asked.
  if (!propertyOf(record).group) return
  const places = placesIn(record, config)
  const isOutdated = (path: string) => {
    const value = read(record, path)
    const here = places.filter(place => place.path === path)
    if (lasting.includes(path) || !isAnswered(value) || value === ROOM_MARK) return false
    if (here.some(isShownIn(record, config))) return false
    return here.some(isShownIn(server, config)) || !comparer.structural(value, read(server, path))
  }
  for (const path of [...new Set(places.map(place => place.path))].filter(isOutdated)) {
    const list = /^(.*?)\.0\./.exec(path)?.[1]
    write(record, list ?? path, list || Array.isArray(read(record, path)) ? [] : null)
  }
}
