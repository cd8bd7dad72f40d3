import { formatDate } from '@core/dates/formatDate'
import { t } from '@core/translations/i18n'
import { BuildProfile } from '@platform/BuildProfile'
import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import type { FormatMessage } from '../texts/useLocalize'

export const formatCount = (count: number | undefined) => (count ?? 0).toLocaleString('en')

export const formatPrice = (price: number | undefined) =>
  price === undefined ? '' : `${t('currency_sign')} ${formatCount(price)}`

export const formatSize = (size: number | undefined, format: FormatMessage) =>
  size
    ? format(
        { id: BuildProfile.current === BuildProfile.Thailand ? 'size.sqm' : 'size.sqft' },
        { size: formatCount(size) }
      )
    : ''

export const formatTransaction = (type: ListingPerformance['transactionType'], format: FormatMessage) =>
  format({ id: type === 'RENT' ? 'filter.listing_type.rent' : 'filter.listing_type.sale' })

export const formatListedDate = (date: string | undefined) => formatDate(date, 'D MMM YYYY')
