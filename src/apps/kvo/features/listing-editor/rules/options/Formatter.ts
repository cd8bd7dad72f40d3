import type { Locale } from '../../../../base/constants/build'
import type { ListingRecord } from '../../record/ListingRecord'
import type { AddressRecord } from '../../record/Serializer'

/** Gives the text of an option. */
export abstract class Formatter {
  abstract format(listing: ListingRecord | undefined, value: unknown, locale: Locale): string
}

export class ValueFormatter extends Formatter {
  format(_listing: ListingRecord | undefined, value: unknown): string {
    return value as string
  }
}

export type AddressFormatter = { format(listing?: ListingRecord, address?: AddressRecord, locale?: Locale): string }
