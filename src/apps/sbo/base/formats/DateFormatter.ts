import { toMarketTime } from '@core/dates/marketClock'
import dayjs from 'dayjs'
import { translate } from '../texts/translate'

/** A string from the service, a `Date`, or Unix time in ms. */
export type DateLike = string | number | Date | null | undefined

interface UpgradeOption {
  selected?: boolean | null
  /** In days. */
  productDuration?: number | null
}

const isMissing = (date: DateLike) => date === null || date === undefined || date === ''

/** Returns a formatter for dates. The formatter returns an empty string if a date is missing or invalid. */
const formatted = (pattern: string) => (date: DateLike) => {
  const day = dayjs(date)
  return isMissing(date) || !day.isValid() ? '' : day.format(pattern)
}

/** Returns the day in Malaysia's time zone. The service's dates without a time zone are already in Malaysian time. */
function dayOf(date: DateLike) {
  const moment = dayjs(date)
  const isInMarketTime = typeof date === 'string' && !/(z|[+-]\d\d:?\d\d)$/i.test(date)
  return (isInMarketTime ? moment : toMarketTime(moment)).startOf('day')
}

/** Returns the number of days until the date, or NaN if the date is missing or invalid. */
const remainingDays = (date: DateLike): number =>
  isMissing(date) ? Number.NaN : dayOf(date).diff(dayOf(Date.now()), 'day')

const formattedDDMMMYYYY = formatted('D MMM YYYY')
const timeIn12HourFormat = formatted('h:mm A')

export const DateFormatter = {
  formatDate: formattedDDMMMYYYY,
  formattedDDMMMYYYY,
  formattedDDMMM: formatted('D MMM'),
  timeIn12HourFormat,
  /** Returns the date and time. With `withoutDate`, returns only the time. */
  dateWith12HourTimeFormat: (date: DateLike, withoutDate = false): string =>
    withoutDate ? timeIn12HourFormat(date) : formatted('D MMM YYYY, h:mm A')(date),

  remainingDays,
  dayLabel: (count: number): string => translate(count === 1 ? 'day' : 'days'),

  /** Returns whether the selected upgrade lasts longer than the listing. */
  productWithListingDate(listingExpiry: DateLike, options: readonly UpgradeOption[]): boolean {
    const duration = options.find(({ selected }) => selected)?.productDuration
    return duration ? duration > remainingDays(listingExpiry) : false
  },

  oneMonthAgo: (): Date => dayjs().subtract(1, 'month').toDate(),
  oneMonthForward: (): Date => dayjs().add(1, 'month').toDate(),
  oneYearAgo: (): Date => dayjs().subtract(1, 'year').toDate(),
  isDateBefore: (date: DateLike, other: DateLike): boolean => dayjs(date).isBefore(other, 'day'),
  isDateSameOrAfter: (date: DateLike, other: DateLike): boolean => !dayjs(date).isBefore(other, 'day'),

  /** Returns whether the subscription has expired. It is still valid on its last day. */
  isSubscriptionExpired: (endDate: DateLike): boolean => remainingDays(endDate) < 0,
  subscriptionWarningDate: formattedDDMMMYYYY,

  /** Returns a date in the format of the service's date fields. */
  formatDateForTollick: formatted('YYYY-MM-DD'),
  /** Like `formatDateForTollick`, but always in Malaysia's time zone, for dates from the service. */
  dayInMalaysia(date: DateLike): string {
    const day = dayOf(date)
    return isMissing(date) || !day.isValid() ? '' : day.format('YYYY-MM-DD')
  },
  formatDateForLeadsGA: (date: DateLike): string | undefined => formatted('YYYY/MM/DD')(date) || undefined
}
