import { commonYear } from '@core/dates/commonYear'
import { type Dayjs, dayjs } from '@core/dates/dayjs'
import { readDate } from '@core/dates/readDate'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { FieldNumericSerializer } from './FieldNumericSerializer'
import type { DateRecord, ListingRecord } from './ListingRecord'
import { read, write } from './paths'
import { Serializer } from './Serializer'

/** How the form writes a day. */
export const DAY_FORMAT = 'DD/MM/YYYY'

const recordOf = (time: Dayjs): DateRecord => ({ unix: time.unix(), date: time.format('YYYY-MM-DDTHH:mm:ss') })

export class YearSerializer extends FieldNumericSerializer {
  override serialize(listing: ListingRecord, value: unknown) {
    const year = COUNTRY === Countries.Th ? commonYear(value) : value
    // An emptied one is no year, and not 0.
    super.serialize(listing, year || undefined)
  }
}

/** One that has passed is shown, too, so that it can be taken off the listing. */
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

/** A day to come; one that has passed is none. */
export class DateSerializer extends DaySerializer {
  protected override timeOf(listing: ListingRecord) {
    const time = super.timeOf(listing)
    return time?.isAfter(dayjs()) ? time : undefined
  }
}

/** "1" is a property that is free later, and "0" one that is free now. */
export class AvailabilityStatusSerializer extends Serializer {
  deserialize(listing: ListingRecord) {
    const { unix } = listing.dates?.available ?? {}
    // The text has the time of the market, which may not be that of the phone.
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
