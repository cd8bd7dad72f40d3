import { getFieldsConfig } from '@core/database/getFieldsConfig'
import type { Country } from '../../../base/constants/build'
import type { Translated } from '../../../base/texts/Texts'
import type { ListingRecord } from '../record/ListingRecord'
import type { fields, footers, hints } from '../texts/en/fields'
import { attributesOf } from './attributesOf'
import { checksOf } from './checks'
import type { FieldTemplate, FieldTemplates } from './fields/FieldTemplate'
import { locationFields } from './fields/location'
import { media } from './fields/media'
import { contacts, terms } from './fields/terms'
import { texts } from './fields/texts'
import { address, business, fittings, people, rooms, sizes } from './fields/unit'
import type { FieldRule, RuleSet } from './RuleSet'

interface Texts {
  fields: Translated<typeof fields>
  hints: Translated<typeof hints>
  footers: Translated<typeof footers>
}

/** Creates the rules for a market's form, with texts in one language. Leaves out fields that the market lacks. */
export function createRuleSet(market: Country, language: Texts): RuleSet {
  const known = new Set<string>(getFieldsConfig(market).map(({ id }) => id))
  const hasMarketField = ({ id }: FieldTemplate) => !id || known.has(id)
  const namesOf = (templates: FieldTemplates) => Object.keys(templates).filter(name => hasMarketField(templates[name]!))

  const toRule = (name: string, { id, children, attributes = [], ...rule }: FieldTemplate): FieldRule => ({
    ...rule,
    name,
    label: language.fields[name as keyof Texts['fields']],
    infoText: language.hints[name as keyof Texts['fields']],
    footerInfoText: language.footers[name as keyof Texts['fields']],
    attributes: [...(id ? [id] : []), ...attributes],
    ...(children && { children: Object.entries(children).map(([child, template]) => toRule(child, template)) })
  })

  const location = locationFields(market)
  const details = {
    ...terms(market),
    ...rooms(market),
    ...sizes(market),
    ...texts(market),
    ...fittings,
    ...address,
    ...people,
    ...business,
    ...contacts(market)
  }
  const all = { ...location, ...details, ...media }
  const [search, addresses, mask, newerEditor, ...ofNewBuilding] = namesOf(location)
  return {
    fieldsMap: Object.fromEntries(namesOf(all).map(name => [name, toRule(name, all[name]!)])),
    validationMap: checksOf[market],
    attributesMap: attributesOf(market),
    steps: {
      location: ({ id, property }: ListingRecord) => [
        search!,
        ...(property?.id ? [addresses!, mask!] : property ? [...ofNewBuilding, mask!] : []),
        ...(id ? [] : [newerEditor!])
      ],
      details: namesOf(details),
      media: namesOf(media),
      // The summary has no fields of its own.
      summary: []
    }
  }
}
