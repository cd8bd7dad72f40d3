import { comparer } from 'mobx'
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

const placesOf = (
  { serializer, attributes = [], children = [] }: FieldRule,
  above: readonly string[] = []
): Place[] => {
  const all = [...above, ...attributes]
  const own = serializer?.field.startsWith('$.') ? [{ path: serializer.field, attributes: all }] : []
  return [...own, ...children.flatMap(child => placesOf(child, all))]
}

/** Kept for the day on which the listing has a unit number again: buyers would see that. */
const UNIT_MASK = '$.location.maskUnitNumber'

const isAnswered = (value: unknown) => value !== undefined && value !== null && value !== ''

/**
 * Takes out of a record what its listing is not asked any more, since it has become another kind. What the form has
 * never shown stays: others have written it.
 */
export function emptyHidden(record: ListingRecord, server: ListingRecord, config: RuleSet): void {
  // Nobody knows yet what it is asked.
  if (!propertyOf(record).group) return
  const { attributesMap, fieldsMap, steps } = config
  const isShownIn = (listing: ListingRecord) => (place: Place) =>
    !place.attributes.some(name => {
      const attribute = createAttribute(attributesMap[name])
      if (!attribute || !questions.has(attribute.is)) return false
      const action = attribute.isValid(undefined, listing) ? attribute.onSuccess : attribute.onAction
      return action?.type === FieldType.Hidden && Boolean(action.value)
    })

  // What a known building is like, its project says.
  const ofBuilding = record.property?.id && typeof steps.location === 'function' ? steps.location({ property: {} }) : []
  const asked = Object.values(fieldsMap).filter(({ name }) => !ofBuilding.includes(name))
  const places = asked.flatMap(field => placesOf(field))
  const isOutdated = (path: string) => {
    const value = read(record, path)
    const here = places.filter(place => place.path === path)
    if (path === UNIT_MASK || !isAnswered(value) || value === ROOM_MARK || here.some(isShownIn(record))) return false
    return here.some(isShownIn(server)) || !comparer.structural(value, read(server, path))
  }
  for (const path of [...new Set(places.map(place => place.path))].filter(isOutdated)) {
    const list = /^(.*?)\.0\./.exec(path)?.[1]
    write(record, list ?? path, list || Array.isArray(read(record, path)) ? [] : null)
  }
}
