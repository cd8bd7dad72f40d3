import type { Locale } from '../../../../base/constants/build'
import type { ListingRecord } from '../../record/ListingRecord'

export abstract class Formatter {
  abstract format(listing: ListingRecord | undefined, value: unknown, locale: Locale): string
}

export class ValueFormatter extends Formatter {
  format(_listing: ListingRecord | undefined, value: unknown): string {
    return value as string
  }
}
