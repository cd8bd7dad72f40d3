import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { toGregorianYear } from '@core/dates/toGregorianYear'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { FieldNumericSerializer } from './FieldNumericSerializer'
import type { DateRecord, ListingRecord } from './ListingRecord'
import { read, write } from './paths'
import { Serializer } from './Serializer'

/** Date format of the form. */
export const DAY_FORMAT = 'DD/MM/YYYY'

const recordOf = (time: Dayjs): DateRecord => ({ unix: time.unix(), date: time.format('YYYY-MM-DDTHH:mm:ss') })

export class YearSerializer extends FieldNumericSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    const year = COUNTRY === Countries.Th ? toGregorianYear(value) : value
    // Store a cleared year as missing, not as 0.
    super.serialize(listing, year || undefined)
  }
}

/** Serializer for past and future dates. Past dates stay visible, so that the agent can remove them. */
export class DaySerializer extends Serializer {
  protected timeOf(listing: ListingRecord): Dayjs | undefined {
    const unix = this.fieldName && read(listing, `${this.fieldName}.unix`)
    return unix ? dayjs.unix(Number(unix)) : undefined
  }

  deserialize(listing: ListingRecord) {
    return this.timeOf(listing)?.format(DAY_FORMAT)
  }

  serialize(listing: ListingRecord, value: unknown) {
    const day = typeof value === 'string' ? readDate(value, DAY_FORMAT) : undefined
    write(listing, this.fieldName, day ? recordOf(day.startOf('day')) : null)
  }
}

/** Serializer for future dates. Past dates count as missing. */
export class DateSerializer extends DaySerializer {
  protected override timeOf(listing: ListingRecord) {
    const time = super.timeOf(listing)
    return time?.isAfter(dayjs()) ? time : undefined
  }
}

/** Converts the date of availability to an option: "1" for a date in the future, "0" for now. */
export class AvailabilityStatusSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    const { unix } = listing.dates?.available ?? {}
    // Don't use `date`: it is in the market's time zone, which may differ from the phone's.
    if (typeof unix === 'number' && dayjs.unix(unix).isAfter(dayjs())) return '1'
    write(listing, '$.dates.available.unix', dayjs().startOf('day').unix())
    write(listing, '$.dates.timezone', 'Asia/Singapore')
    return '0'
  }

  serialize(listing: ListingRecord, value: unknown) {
    const now = dayjs()
    const { available } = listing.dates ?? {}
    if (value === '1') write(listing, '$.dates.available', { ...available, ...recordOf(now.add(1, 'day')) })
    else if (typeof available?.unix !== 'number' || !dayjs.unix(available.unix).isBefore(now)) {
      write(listing, '$.dates.available', { ...available, unix: now.unix(), date: now.toISOString() })
    }
  }
}
