import { json, text } from './columns'
import { entity, type RecordOf } from './entity'

type Reactions = object

const sanitizeReactions = (reactions: Reactions) => reactions

export const listingRuleTableScheme = {
  name: text.optional,
  steps: json(sanitizeReactions),
  field: text.optional,
  propertyTypeCode: { ...text.optional, name: 'property_type_code' },
  listingTypeCode: { ...text.optional, name: 'listing_type_code' },
  fieldName: { ...text.optional, name: 'field_name' },
  validation: json(sanitizeReactions)
}

export type ListingRuleEntity = RecordOf<typeof listingRuleTableScheme>
export const ListingRuleEntity = entity('validationRule', listingRuleTableScheme)
