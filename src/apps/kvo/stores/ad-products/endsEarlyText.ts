import { dayjs } from '@core/dates/dayjs'
import type { FormatMessage } from '../../base/contexts/useLocalize'
import { toHumanReadableDate } from '../../base/dates/formats'
import type { Listing } from '../listings/Listing'

/** Returns a warning if the listing expires within a week, which is how long an ad product lasts. Otherwise empty. */
export function getEndsEarlyText(
  { dates }: Pick<Listing, 'dates'>,
  formatMessage: FormatMessage,
  locale?: string
): string {
  const expiry = dates?.expiry?.unix
  if (!expiry || dayjs.unix(expiry).isAfter(dayjs().add(7, 'day'))) return ''
  const date = toHumanReadableDate(expiry, locale, 'DD MMM YYYY') ?? undefined
  return formatMessage({ id: 'ad_product.ends_early' }, { date })
}
