import type { Refusal } from '@core/payments/faults'
import { ProductTypes } from '../../../base/constants/adProducts'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { getSevenDaysFromNow } from '../../../base/dates/formats'
import { numberWithCommas } from '../../../base/formats/numbers'
import { getEndsEarlyText } from '../../../stores/ad-products/endsEarlyText'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { getOutdoneText } from '../../../stores/ad-products/outdoneTexts'
import { PaymentErrorCode, paymentErrorText } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { ACTIONS } from './constants'
import { getCreditProduct, getExpectedCredit, productOf } from './credits'
import { refreshRanksLater } from './refreshRanksLater'
import { useCreditConsumed } from './useCreditConsumed'

/** Returns the price of Zephra, an ad product, for the listing. Must be called in an observer. */
export function useZephra(listing: Listing) {
  const { balanceCredit } = useStore()
  const creditToBeCharged = getExpectedCredit(listing, ACTIONS.ZEPHRA)
  return {
    creditToBeCharged,
    adProductData: productOf(listing, ACTIONS.ZEPHRA),
    isCreditInsufficient:
      creditToBeCharged > (balanceCredit.data ?? balanceCredit.ad?.amount ?? Number.POSITIVE_INFINITY)
  }
}

/** Buys Zephra to improve a listing's rank. */
export function useZephraActivate(item: Listing, rankData: Rank | undefined) {
  const store = useStore()
  const { adProductDetails, balanceCredit, listingPrices } = store
  const { formatMessage, locale } = useLocalize()
  const dialog = useAlertDialog()
  const snackbar = useGlobalSnackbar()
  const trackCreditConsumption = useCreditConsumed()
  const { id } = item

  const showFailure = ({ code }: Refusal) =>
    dialog.show({
      // Only show the alert's title for real failures. If there was no response, the purchase may have worked.
      title: code === PaymentErrorCode.OutcomeUnknown ? undefined : formatMessage({ id: 'common.alert' }),
      description: formatMessage({ id: paymentErrorText(code) ?? 'listing.product.auto.failure' }),
      buttons: [{ text: formatMessage({ id: 'common.ok' }) }]
    })

  const confirmActivation = (expectedCredit: number, onConfirm: () => void) => {
    const balance = balanceCredit.data === undefined ? '–' : numberWithCommas(balanceCredit.data)
    const price = formatMessage(
      { id: 'ad_product.amount.needed.activate.zephra' },
      { amount: numberWithCommas(expectedCredit) }
    )
    const endsEarlyText = getEndsEarlyText(item, formatMessage, locale)
    const supersededText = getOutdoneText(item.products, formatMessage)
    dialog.show({
      title: formatMessage({ id: 'ad_product.zephra.title.confirm' }),
      description: [getListingTitle(item, locale), price, endsEarlyText, supersededText].filter(Boolean).join('\n'),
      subDescription: formatMessage({ id: 'ad_product.current.available.balance' }, { amount: balance }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })
  }

  const handleZephraActivate = async (expectedCredit: number, onBackPress: () => void) => {
    await listingPrices.activateAdProduct({
      listingId: id,
      productType: ProductTypes.Zephra,
      charge: expectedCredit,
      isAuto: false,
      origin: originOf('listing'),
      // Don't reload the credits, the prices and the listing here, because the payment already does that.
      successCallback: () => {
        const product = getCreditProduct(item, ACTIONS.ZEPHRA)
        trackCreditConsumption({ listingId: id, rankData, type: 'Ad Credit', product, cost: expectedCredit })
        void adProductDetails.fetchAdProductDetail(id, ProductTypes.Zephra)
        onBackPress()
        // Confirm the purchase in a snackbar, because the card may not show it yet.
        snackbar.show({
          message: formatMessage({ id: 'listing-rank-modal.zephra_activated' }),
          actionText: formatMessage({ id: 'common.ok' })
        })
        refreshRanksLater(store)
      },
      failureCallback: showFailure
    })
  }
  const hours = formatMessage({ id: 'hours' })
  return { handleZephraActivate, confirmActivation, endDateZephra: getSevenDaysFromNow(locale, undefined, hours) }
}
