import { dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { ListingStatusCodes } from '../../../../base/constants/listings'
import { DAY_FORMAT } from '../../record/dates'
import type { ListingRecord } from '../../record/ListingRecord'
import { Validation } from './Validation'

/** Nobody posts a listing for an auction that is over. One that is on the market can be changed all the same. */
export class AuctionIsOverValidation extends Validation {
  isValid(value: unknown, { statusCode }: ListingRecord): boolean {
    const day = readDate(value as string | undefined, DAY_FORMAT)
    return statusCode === ListingStatusCodes.Active || !day?.isBefore(dayjs(), 'day')
  }
}
