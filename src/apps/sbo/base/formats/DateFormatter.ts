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

/** Returns an empty string for missing and invalid dates. */
const formatted = (pattern: string) => (date: DateLike) => {
  const day = dayjs(date)
  return isMissing(date) || !day.isValid() ? '' : day.format(pattern)
}

/** Returns the day in Malaysia's time zone, which the service uses. Strings without a zone are already in it. */
function dayOf(date: DateLike) {
  const moment = dayjs(date)
  const isInMarketTime = typeof date === 'string' && !/(z|[+-]\d\d:?\d\d)$/i.test(date)
  return (isInMarketTime ? moment : toMarketTime(moment)).startOf('day')
}

/** Returns the days from today, or NaN for missing and invalid dates. */
const remainingDays = (date: DateLike): number =>
  isMissing(date) ? Number.NaN : dayOf(date).diff(dayOf(Date.now()), 'day')

const formattedDDMMMYYYY = formatted('D MMM YYYY')
const timeIn12HourFormat = formatted('h:mm A')

export const DateFormatter = {
  formatDate: formattedDDMMMYYYY,
  formattedDDMMMYYYY,
  formattedDDMMM: formatted('D MMM'),
  timeIn12HourFormat,
  /** Returns date and time, or only the time if the date is shown elsewhere. */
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

  /** The subscription is still valid on its last day. */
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
