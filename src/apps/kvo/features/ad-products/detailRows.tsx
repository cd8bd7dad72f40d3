import type { Localize } from '../../base/contexts/useLocalize'
import { getSevenDaysFromNow, toHumanReadableDate } from '../../base/dates/formats'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import type { AdProduct, Listing } from '../../stores/listings/Listing'
import { getProductKeyForTranslations } from './getProductKeyForTranslations'
import type { Price } from './usePrice'
import { ValidItemDetail, type ValidItemDetailProps } from './ValidItemDetail'

/** Days for which an ad product is booked. */
const period = 7

const { Calendar, Clock, DoubleCircle } = IconDorvelle.icons

/** Returns functions that render an ad product's details. Each returns null if there is nothing to show. */
export function detailRows({ formatMessage, locale }: Localize, price: Price) {
  const hours = formatMessage({ id: 'hours' })
  const row = (key: string, id: string, label: string, more: Omit<ValidItemDetailProps, 'id' | 'titleLeft'>) =>
    more.titleRight ? (
      <ValidItemDetail key={key} id={`valid-item-details-${id}`} titleLeft={`${label}: `} {...more} />
    ) : null

  return {
    getInactiveAdproductEndDate(product: AdProduct) {
      const label = `ad_product.${getProductKeyForTranslations(product)}.inactive.end.date.label` as const
      return row('inactive.end.date', 'inactive-ad-product-end-date', formatMessage({ id: label }), {
        iconName: Calendar,
        titleRight: getSevenDaysFromNow(locale, undefined, hours),
        showLite: true
      })
    },

    getCreditHistory(product: AdProduct, showLite = true) {
      const key = `ad_product.${getProductKeyForTranslations(product)}.active.credits.used.so.far` as const
      return row('active.credits.used', 'credit-history', formatMessage({ id: `${key}.label` }), {
        iconName: DoubleCircle,
        titleRight: formatMessage({ id: `${key}.value` }, { value: product.creditsCharged ?? '–' }),
        showLite
      })
    },

    getRenewalPlan(product: AdProduct) {
      const key = `ad_product.${getProductKeyForTranslations(product)}.common` as const
      return row('common.duration', 'renewal-plan', formatMessage({ id: `${key}.duration.label` }), {
        iconName: Calendar,
        titleRight: formatMessage({ id: `${key}.renewal.plan.value` }, { value: period }),
        showLite: true
      })
    },

    getDefaultDurationOfAdProduct(product: AdProduct) {
      const label = `ad_product.${getProductKeyForTranslations(product)}.common.duration.label` as const
      return row('default.duration', 'default-duration-of-ad-product', formatMessage({ id: label }), {
        iconName: Clock,
        titleRight: formatMessage({ id: 'ad_product.common.inactive.default.duration.value' }, { value: period }),
        showLite: true
      })
    },

    getListingExpiry({ dates }: Pick<Listing, 'dates'>, format?: string) {
      const label = formatMessage({ id: 'ad_product.common.active.common.listing.expiry.label' })
      return row('listing.expiry', 'listing-expiry', label, {
        iconName: Calendar,
        titleRight: toHumanReadableDate(dates?.expiry?.unix, locale, format, hours) || undefined
      })
    },

    getCreditsRequiredForInactiveProduct() {
      const { charge, original, discount, discountUntil, isLoading } = price
      const label = formatMessage({ id: 'ad_product.common.inactive.auto.credits.label' })
      const value = formatMessage({ id: 'ad_product.common.inactive.credits.value' }, { value: charge })
      return row('inactive.auto.credits', 'credits-required-for-inactive-product', label, {
        iconName: DoubleCircle,
        titleRight: charge === undefined && !isLoading ? undefined : value,
        originalActivationCharge: original,
        discount,
        discountUntil,
        isDataLoading: isLoading
      })
    },

    getActiveDuration(product: AdProduct, showLite = true) {
      const label = `ad_product.${getProductKeyForTranslations(product)}.active.duration.label` as const
      return row('active.duration', 'active-duration', formatMessage({ id: label }), {
        iconName: Calendar,
        titleRight: product.durationInWeeks ? String(product.durationInWeeks) : undefined,
        showLite
      })
    }
  }
}
