import { emailAddresses, phoneNumber } from '@feature/listing-creation/draft/contactTexts'
import { FieldSerializer } from './FieldSerializer'
import type { ListingRecord } from './ListingRecord'

/**
 * Removes characters that phones add to suggested or pasted text, so that they don't fail validation or appear to
 * buyers.
 */
abstract class CleanedSerializer extends FieldSerializer {
  protected abstract clean(text: string): string

  private cleanValue = (value: unknown) => (typeof value === 'string' ? this.clean(value) : value)

  override deserialize(listing: ListingRecord, defaultValue?: unknown) {
    return this.cleanValue(super.deserialize(listing, defaultValue))
  }

  override serialize(listing: ListingRecord, value: unknown) {
    super.serialize(listing, this.cleanValue(value))
  }
}

export class PhoneSerializer extends CleanedSerializer {
  protected clean = (text: string) => phoneNumber(text)
}

export class EmailsSerializer extends CleanedSerializer {
  protected clean = emailAddresses
}

/** Serializer for plus codes, which may be followed by a place name, as in "4P59+2X Kuala Lumpur". */
export class PlusCodeSerializer extends CleanedSerializer {
  protected clean = (text: string) => text.trim().replace(/^\S+/, code => code.toUpperCase())
}
