import { asInMarket } from '@core/dates/marketClock'
import dayjs from 'dayjs'
import { translate } from '../texts/translate'

/** As the service sends it, as the phone makes it, or in milliseconds. */
export type DateLike = string | number | Date | null | undefined

interface UpgradeOption {
  selected?: boolean | null
  /** In days. */
  productDuration?: number | null
}

const isMissing = (date: DateLike) => date === null || date === undefined || date === ''

/** Nothing for a date that is missing or cannot be read. */
const formatted = (pattern: string) => (date: DateLike) => {
  const day = dayjs(date)
  return isMissing(date) || !day.isValid() ? '' : day.format(pattern)
}

/** The day on Malaysia's clocks, by which the service counts. A text without a zone is read off them. */
function dayOf(date: DateLike) {
  const moment = dayjs(date)
  const isReadOff = typeof date === 'string' && !/(z|[+-]\d\d:?\d\d)$/i.test(date)
  return (isReadOff ? moment : asInMarket(moment)).startOf('day')
}

/** From today on; not a number for a date that is missing or cannot be read. */
const remainingDays = (date: DateLike): number =>
  isMissing(date) ? Number.NaN : dayOf(date).diff(dayOf(Date.now()), 'day')

const formattedDDMMMYYYY = formatted('D MMM YYYY')
const timeIn12HourFormat = formatted('h:mm A')

export const DateFormatter = {
  formatDate: formattedDDMMMYYYY,
  formattedDDMMMYYYY,
  formattedDDMMM: formatted('D MMM'),
  timeIn12HourFormat,
  /** With its date, unless that stands beside it. */
  dateWith12HourTimeFormat: (date: DateLike, withoutDate = false): string =>
    withoutDate ? timeIn12HourFormat(date) : formatted('D MMM YYYY, h:mm A')(date),

  remainingDays,
  dayLabel: (count: number): string => translate(count === 1 ? 'day' : 'days'),

  /** Whether what the chosen option buys lasts longer than the listing. */
  productWithListingDate(listingExpiry: DateLike, options: readonly UpgradeOption[]): boolean {
    const duration = options.find(({ selected }) => selected)?.productDuration
    return duration ? duration > remainingDays(listingExpiry) : false
  },

  oneMonthAgo: (): Date => dayjs().subtract(1, 'month').toDate(),
  oneMonthForward: (): Date => dayjs().add(1, 'month').toDate(),
  oneYearAgo: (): Date => dayjs().subtract(1, 'year').toDate(),
  isDateBefore: (date: DateLike, other: DateLike): boolean => dayjs(date).isBefore(other, 'day'),
  isDateSameOrAfter: (date: DateLike, other: DateLike): boolean => !dayjs(date).isBefore(other, 'day'),

  /** The last day still counts. */
  isSubscriptionExpired: (endDate: DateLike): boolean => remainingDays(endDate) < 0,
  subscriptionWarningDate: formattedDDMMMYYYY,

  /** As the service's date fields take it. */
  formatDateForTollick: formatted('YYYY-MM-DD'),
  /** The same of a moment that the service has named, wherever the phone is. */
  dayInMalaysia(date: DateLike): string {
    const day = dayOf(date)
    return isMissing(date) || !day.isValid() ? '' : day.format('YYYY-MM-DD')
  },
  formatDateForLeadsGA: (date: DateLike): string | undefined => formatted('YYYY/MM/DD')(date) || undefined
}
