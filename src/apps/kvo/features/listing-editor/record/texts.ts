import { capitalizeFirstLetter } from '../../../base/formats/strings'
import { FieldSerializer } from './FieldSerializer'
import type { ListingRecord } from './ListingRecord'
import { isFilled, read, write } from './paths'
import { Serializer } from './Serializer'

/** Capitalizes sentences, and removes spaces before punctuation marks. */
const tidy = (text: unknown): string =>
  String(text ?? '')
    .trim()
    .replace(/\s{2,}/, ' ')
    .replace(/(^|[.!?]\s+)([a-z])/g, (_, before: string, letter: string) => before + letter.toUpperCase())
    .replace(/ ([?.,:;!])/g, '$1')

const HEADLINE = '$.localizedHeadline'

export class HeadlineSerializer extends Serializer {
  deserialize(listing: ListingRecord, defaultValue?: unknown) {
    if (!this.fieldName) return undefined
    const headline = read(listing, HEADLINE)
    if (isFilled(headline)) return headline
    if (!isFilled(defaultValue)) return undefined
    write(listing, this.fieldName, defaultValue)
    return defaultValue
  }

  serialize(listing: ListingRecord, value: unknown) {
    const headline = tidy(value)
    write(listing, HEADLINE, headline)
    write(listing, this.fieldName, headline)
  }
}

export class LocalisedHeadlineSerializer extends FieldSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, tidy(value))
  }
}

/**
 * Stores a text in two properties of the record, such as `title` and `localizedTitle`, because the service reads both.
 * `fieldName` is the name of the first one, not a path.
 */
export class LocalizedTextSerializer extends Serializer {
  private readonly localized = `$.localized${capitalizeFirstLetter(this.fieldName)}`

  deserialize(listing: ListingRecord) {
    return (this.fieldName && read(listing, this.localized)) || undefined
  }

  serialize(listing: ListingRecord, value: unknown) {
    write(listing, this.localized, value)
    write(listing, `$.${this.fieldName}`, value)
  }
}

export class DescriptionIdSerializer extends LocalizedTextSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    write(listing, '$.descriptions.id', value)
    super.serialize(listing, value)
  }
}
