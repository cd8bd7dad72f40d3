import { comparer } from 'mobx'
import { capitalizeFirstLetter } from '../../../base/formats/strings'
import type { ListingRecord } from '../record/ListingRecord'
import { ROOM_MARK } from '../record/listingType'
import { read, write } from '../record/paths'
import { createAttribute } from './attributes/createAttribute'
import { FieldType, TypeOfAttributes as Kind } from './kinds'
import { propertyOf } from './propertyOf'
import type { FieldRule, RuleSet } from './RuleSet'

/**
 * Conditions that decide whether a field applies to a listing. Other conditions may hide a field although its answer is
 * still valid.
 */
const relevanceAttributes = new Set<Kind>([
  Kind.FieldShown,
  Kind.OfGroup,
  Kind.PriceField,
  Kind.MaintenanceFee,
  Kind.FloorSizeField,
  Kind.UnitNumberField,
  Kind.ShowHighCeiling
])

interface AnswerPath {
  path: string
  /** Names of the attributes of the field and its group. */
  attributes: readonly string[]
}

/**
 * Returns the paths at which a field's value is stored. If `field` is a name such as "title" instead of a path, the
 * record stores the value twice, as `title` and as `localizedTitle`.
 */
const pathsOf = (field: string) =>
  field.startsWith('$.') ? [field] : [`$.${field}`, `$.localized${capitalizeFirstLetter(field)}`]

const answerPathsOf = (
  { serializer, attributes = [], children = [] }: FieldRule,
  parentAttributes: readonly string[] = []
): AnswerPath[] => {
  const all = [...parentAttributes, ...attributes]
  const own = serializer ? pathsOf(serializer.field).map(path => ({ path, attributes: all })) : []
  return [...own, ...children.flatMap(child => answerPathsOf(child, all))]
}

/**
 * Paths that are never cleared. The flag that hides the unit number has to stay, because the number may be restored
 * later. The reference note has to stay, because agents can also use it without a reference number.
 */
const neverCleared = ['$.location.maskUnitNumber', '$.referenceNote']

function answerPathsIn({ property }: ListingRecord, { fieldsMap, steps }: RuleSet): AnswerPath[] {
  // Skip the fields about a building that was chosen from the search: their values come from the project database.
  const ofBuilding = property?.id && typeof steps.location === 'function' ? steps.location({ property: {} }) : []
  const applicable = Object.values(fieldsMap).filter(({ name }) => !ofBuilding.includes(name))
  return applicable.flatMap(field => answerPathsOf(field))
}

const isShownIn =
  (listing: ListingRecord, { attributesMap }: RuleSet) =>
  (answerPath: AnswerPath) =>
    !answerPath.attributes.some(name => {
      const attribute = createAttribute(attributesMap[name])
      if (!attribute || !relevanceAttributes.has(attribute.is)) return false
      const action = attribute.isValid(undefined, listing) ? attribute.onSuccess : attribute.onAction
      return action?.type === FieldType.Hidden && Boolean(action.value)
    })

/**
 * Returns the paths of all answers that apply to the listing, or of all fields as long as the property group is
 * unknown.
 */
export function applicablePaths(listing: ListingRecord, config: RuleSet): string[] {
  const answerPaths = answerPathsIn(listing, config)
  const applicable = propertyOf(listing).group ? answerPaths.filter(isShownIn(listing, config)) : answerPaths
  return [...new Set(applicable.map(({ path }) => path))]
}

const hasValue = (value: unknown) => value !== undefined && value !== null && value !== ''

/**
 * Clears answers that no longer apply, because the listing's type has changed. Keeps values from other editors that
 * this form has never shown.
 */
export function clearOutdatedAnswers(record: ListingRecord, server: ListingRecord, config: RuleSet): void {
  // Without a property group, we don't know which fields apply.
  if (!propertyOf(record).group) return
  const answerPaths = answerPathsIn(record, config)
  const isOutdated = (path: string) => {
    const value = read(record, path)
    const here = answerPaths.filter(answerPath => answerPath.path === path)
    if (neverCleared.includes(path) || !hasValue(value) || value === ROOM_MARK) return false
    if (here.some(isShownIn(record, config))) return false
    return here.some(isShownIn(server, config)) || !comparer.structural(value, read(server, path))
  }
  for (const path of [...new Set(answerPaths.map(answerPath => answerPath.path))].filter(isOutdated)) {
    const list = /^(.*?)\.0\./.exec(path)?.[1]
    write(record, list ?? path, list || Array.isArray(read(record, path)) ? [] : null)
  }
}
