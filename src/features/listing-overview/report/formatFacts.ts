import { formatDate } from '@core/dates/formatDate'
import { readDate } from '@core/dates/readDate'
import { t } from '@core/translations/i18n'
import { BuildProfile } from '@platform/BuildProfile'
import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import type { FormatMessage } from '../texts/useLocalize'

/** An unknown number is not 0. */
export const formatCount = (count: number | undefined) => count?.toLocaleString('en') ?? '–'

/** Nothing for a price on request, which may come as 0. */
export const formatPrice = (price: number | null | undefined) =>
  price ? `${t('currency_sign')} ${formatCount(price)}` : ''

export const formatSize = (size: number | undefined, format: FormatMessage) =>
  size
    ? format(
        { id: BuildProfile.current === BuildProfile.Thailand ? 'size.sqm' : 'size.sqft' },
        { size: formatCount(size) }
      )
    : ''

export const formatTransaction = (type: ListingPerformance['transactionType'] | undefined, format: FormatMessage) =>
  type && format({ id: type === 'RENT' ? 'filter.listing_type.rent' : 'filter.listing_type.sale' })

/** A mere day stays that day in every time zone. What is in no ISO form is left to the phone. */
const parseListedDate = (date: string | null | undefined) => readDate(date) ?? new Date(date ?? '')

export const formatListedDate = (date: string | null | undefined) => formatDate(parseListedDate(date), 'D MMM YYYY')
