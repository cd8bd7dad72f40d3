import { dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { ListingStatusCodes } from '../../../../base/constants/listings'
import { DAY_FORMAT } from '../../record/dates'
import type { ListingRecord } from '../../record/ListingRecord'
import { Validation } from './Validation'

/** Rejects a past auction date, except for live listings, which can still be edited. */
export class AuctionIsOverValidation extends Validation {
  isValid(value: unknown, { statusCode }: ListingRecord): boolean {
    const day = readDate(value as string | undefined, DAY_FORMAT)
    return statusCode === ListingStatusCodes.Active || !day?.isBefore(dayjs(), 'day')
  }
}
