import { getDayNames } from '@core/dates/names'
import { readDate } from '@core/dates/readDate'
import { soon } from '@core/network/soon'
import * as events from '../../../base/analytics/listingEvents'
import { AdProductsAnalyticsMapper } from '../../../base/analytics/mappers/AdProductsAnalyticsMapper'
import { AutoRepostAnalyticsMapper } from '../../../base/analytics/mappers/AutoRepostAnalyticsMapper'
import { ZephraProAnalyticsMapper } from '../../../base/analytics/mappers/ZephraProAnalyticsMapper'
import { ProductTypes } from '../../../base/constants/adProducts'
import { COUNTRY, Countries, SupportedLocales } from '../../../base/constants/build'
import { SnackbarDuration } from '../../../base/constants/common'
import { EntitlementProductKey, ZephraProFeatureKey } from '../../../base/constants/entitlements'
import { ZEPHRA_PRO_ENTITLEMENT_BENEFITS_MAP } from '../../../base/constants/entitlementTexts'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { AD_PRODUCT, PACK_UPGRADE } from '../../../base/constants/screenNames'
import type { AlertDialogContent } from '../../../base/contexts/useAlertDialog'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { knownText } from '../../../base/localization/messages'
import { covered } from '../../../base/network/ask'
import type { TextId } from '../../../base/texts/Texts'
import { getProductCharge } from '../../../stores/ad-products/charges'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { getStillRenewsText } from '../../../stores/ad-products/outdoneTexts'
import { isProductActive } from '../../../stores/ad-products/products'
import { changeFault } from '../../../stores/changeFault'
import { PaymentFault } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import type { AdProduct } from '../../../stores/listings/Listing'
import { openAutoRepost } from '../auto-repost/openAutoRepost'
import { refreshRanksLater } from '../rank/refreshRanksLater'
import { canBeReposted } from './canBeReposted'
import { readAnew } from './readAnew'
import type { ActedOn, ActionTools } from './useActionTools'

export type PressProduct = (product: AdProduct, isRemovedFromList?: boolean) => void

const { Boost, BoostV2, RankedSpotlight, Spotlight, Zephra, ZephraPro } = ProductTypes
const boosts: readonly string[] = [Boost, BoostV2]
const spotlights: readonly string[] = [Spotlight, RankedSpotlight]
const isThai = COUNTRY === Countries.Th

const renewalFaults: Partial<Record<string | number, TextId>> = {
  [PaymentFault.OutcomeUnknown]: 'ad_product.renewal_unknown',
  [PaymentFault.Offline]: 'ad_product.renewal_offline'
}

/** What the tiles of a listing's ad products do. */
export function productActions(tools: ActionTools, { listing }: ActedOn) {
  const { store, dialog, formatMessage, locale, navigation, analytics } = tools
  const { adProducts, appState, listings } = store
  const isActive = (type: string) => isProductActive(listing.products, type)
  const payload = ({ creditsCharged }: AdProduct) =>
    new AdProductsAnalyticsMapper({
      listing,
      isDeeplinkFromNotification: listings.isDisplayedListingFromNotification,
      currentCampaign: listings.currentCampaign
    }).map({ ListingID: listing.id, NoOfCredits: creditsCharged ?? undefined })

  const alert = (
    title: string,
    description: string,
    button: string,
    isWarningIconVisible = false,
    others: AlertDialogContent['buttons'] = []
  ) =>
    dialog.show({
      title,
      description,
      buttons: [...others, { text: button }],
      configs: { description: { isWarningIconVisible } }
    })

  const endRenewalOf = async ({ productType }: AdProduct) => {
    const isEnded = await covered(() =>
      store.listingPrices.toggleAutoRenewal({
        listingId: listing.id,
        productType,
        actionAdProduct: 'disableAuto',
        origin: originOf('renewal', listings.isDisplayedListingFromNotification),
        failureCallback: ({ code = '' }) =>
          tools.say(
            formatMessage({ id: renewalFaults[code] ?? 'listing.product.auto.failure' }),
            SnackbarDuration.DurationToRead
          )
      })
    )
    if (isEnded) tools.say(formatMessage({ id: 'ad_product.disabled.product.renewal_ended' }))
  }

  const isZephraProUnlocked = () => {
    const { isDorvelleAppEntitlementEnabled, entitlements } = store.entitlementEngine
    return !isDorvelleAppEntitlementEnabled || entitlements.zephraPro?.access === true
  }

  const showUpgrade = () => {
    const benefits = ZEPHRA_PRO_ENTITLEMENT_BENEFITS_MAP[ZephraProFeatureKey.Access] ?? []
    const ids: TextId[] = ['ad_product.zephra_pro', ...benefits.map(({ title }) => title)]
    navigation.navigate(PACK_UPGRADE, { benefits: ids.map(id => ({ icon: 'kvo-check', text: formatMessage({ id }) })) })
  }

  /** Only a reading that says so locks it, and an upgrade may be news. Without one, the service decides. */
  const openZephraPro = async (product: AdProduct) => {
    if (!product.isActive && !isZephraProUnlocked()) {
      const { auth, entitlementEngine } = store
      const { turn } = auth
      const grants = await covered(() => soon(entitlementEngine.fetchEntitlementRules(EntitlementProductKey.ZephraPro)))
      if (turn !== auth.turn || !navigation.isFocused()) return
      if (grants?.[ZephraProFeatureKey.Access] === false) return showUpgrade()
    }
    if (isSoldOut(product)) showNoSlots(product)
    else navigation.navigate(AD_PRODUCT, { listing, productType: product.productType })
  }

  const sendZephraPro = (label: string, plan: Parameters<ZephraProAnalyticsMapper['map']>[0]) =>
    analytics.zephraProAnalytics.sendAnalytics(new ZephraProAnalyticsMapper({ listing }).map(plan), label)

  const sendZephraProClick = ({ creditsCharged, slotsLeft, isActive: isRunning }: AdProduct) => {
    const labels = events.ZEPHRA_PRO_EVENT_LABEL
    const credits = creditsCharged ?? 0
    const plan_name = 'Zephra Pro'
    if (!isZephraProUnlocked()) return sendZephraPro(labels.ZEPHRA_PRO_CLICK_LOCKED, { credits, plan_locked: true })
    if (slotsLeft === 0 && !isRunning) {
      return sendZephraPro(labels.ZEPHRA_PRO_NOTIFY_CLICK, { plan_name, status: 'sold_out' })
    }
    const isReduced = listing.charges?.[ProductTypes.ZephraProDiscount] !== undefined
    sendZephraPro(isReduced ? labels.ZEPHRA_PRO_PROMO_CLICK : labels.ZEPHRA_PRO_CLICK, {
      plan_name,
      plan_credits: credits,
      slots_left: slotsLeft ?? 0
    })
  }

  const sendClick = (product: AdProduct) => {
    const { productType, isActive: isRunning, isAuto } = product
    const send = (category: string, action: string, label?: string) =>
      analytics.adproductAnalytics.sendAnalytics(category, action, payload(product), label)
    const label = isRunning ? (isAuto ? 'Auto' : '1 week') : undefined
    const { ADPRODUCT_CATEGORY_SPOTLIGHT: spotlight } = events
    if (productType === ProductTypes.Repost) {
      send(events.ADPRODUCT_CATEGORY_REPOST, events.ADPRODUCT_CLICK_REPOST_INITIATE)
    } else if (productType === BoostV2) {
      const action = isRunning ? events.ADPRODUCT_CLICK_BOOST_EDIT : events.ADPRODUCT_CLICK_BOOST_INITIATE
      send(events.ADPRODUCT_CATEGORY_BOOST, action, label)
    } else if (productType === Zephra) {
      const action = isRunning ? events.ADPRODUCT_CLICK_ZEPHRA_EDIT : events.ADPRODUCT_CLICK_ZEPHRA_INITIATE
      send(events.ADPRODUCT_CATEGORY_ZEPHRA, action, label)
    } else if (productType === ZephraPro) sendZephraProClick(product)
    else if (spotlights.includes(productType)) {
      if (!isRunning) send(spotlight, events.ADPRODUCT_CLICK_SPOTLIGHT_INITIATE)
      else if (isAuto) send(spotlight, events.ADPRODUCT_CLICK_SPOTLIGHT_EDIT_AUTO, label)
      else send(spotlight, events.ADPRODUCT_CLICK_SPOTLIGHT_EDIT, label)
    } else if (productType === ProductTypes.AutoRepost) {
      const { ADPRODUCT_CATEGORY_AUTOREPOST: category, ADPRODUCT_CLICK_SCHEDULE_AUTOREPOST: action } = events
      analytics.adproductAnalytics.sendAnalytics(category, action, new AutoRepostAnalyticsMapper({ listing }).map())
    }
  }

  const showRepostNotAllowed = (product: AdProduct) => {
    const next = readDate(listing.repostStatus?.next)
    const isPaid = isThai && (getProductCharge(listing.charges, product) ?? 0) > 0
    const pattern = isThai ? 'D MMM YYYY, HH:mm' : 'D MMM YYYY, hh:mm A'
    const values = {
      weekday: next ? getDayNames(locale)[next.day()] : '',
      date:
        locale === SupportedLocales.Th
          ? formatISODateForCurrentLocale(listing.repostStatus?.next, pattern, locale)
          : next?.format(pattern)
    }
    alert(
      formatMessage({ id: isPaid ? 'listings.paid_repost_not_allowed_title' : 'listings.repost_not_allowed_title' }),
      formatMessage(
        {
          id: next
            ? isPaid
              ? 'listings.paid_repost_not_allowed_description'
              : 'listings.repost_not_allowed_description'
            : 'listings.repost_not_allowed_yet'
        },
        values
      ),
      formatMessage({ id: 'common.ok' })
    )
  }

  /** Says why the product cannot be bought now. */
  const onDisabledProductPress = (product: AdProduct) => {
    const { productType } = product
    const endRenewal = () => void endRenewalOf(product)
    const warn = (kind: string) => {
      const description = formatMessage({
        id: knownText(
          `ad_product.disabled.product.warning.description.${kind}`,
          'ad_product.disabled.product.warning.description.boost'
        )
      })
      const title = formatMessage({ id: 'ad_product.disabled.product.warning.title' })
      const button = formatMessage({ id: 'common.got_it' })
      if (!product.isAuto) return alert(title, description, button, true)
      // No other way leads to its switch now.
      const end = { text: formatMessage({ id: 'ad_product.disabled.product.end_renewal' }), onPress: endRenewal }
      const more = getStillRenewsText(product, formatMessage)
      alert(title, `${description} ${more}`, button, true, [end])
    }
    if (product.isDisabled) {
      if (isActive(ZephraPro) && [Zephra, ...boosts].includes(productType)) warn(productType)
      // Its switch is all that there is to it.
      else if (isActive(ZephraPro) && spotlights.includes(productType) && product.isAuto) warn('spotlight')
      else if (isActive(Zephra) && boosts.includes(productType)) warn('boost')
      else if (isActive(Zephra) && spotlights.includes(productType)) warn('spotlight')
    } else if (productType === ProductTypes.Repost) {
      alert(
        formatMessage({ id: 'alert.listing_select.warning.title' }),
        formatMessage({ id: 'alert.listing_select.warning.caption' }),
        formatMessage({ id: 'common.ok' })
      )
    } else if (productType !== Spotlight) showRepostNotAllowed(product)
  }

  const onConfirm = (product: AdProduct, charge: number, isRemovedFromList: boolean) => {
    if (appState.isLoading) return
    analytics.adproductAnalytics.sendAnalytics(
      events.ADPRODUCT_CATEGORY_REPOST,
      events.ADPRODUCT_CLICK_REPOST_CONFIRM,
      payload(product)
    )
    void tools.repost({ listing, charge, origin: tools.origin() }, isRemovedFromList, () => {
      tools.fetchFaData()
      refreshRanksLater(store)
    })
  }

  /** Lets the agent be told when Zephra Pro has room again, or no longer. */
  const handleNotificationSwitchToggle = ({ productType, productNotificationStatus = false }: AdProduct) => {
    sendZephraPro(events.ZEPHRA_PRO_EVENT_LABEL.NO_SLOTS_POPUP_CLICK, {
      popup_name: events.ZEPHRA_PRO_POPUP_NAMES.NO_SLOTS,
      status: productNotificationStatus ? 'off' : 'on'
    })
    void adProducts.toggleAdProductNotifications(
      { productType, listingId: listing.id, toggleValue: !productNotificationStatus },
      () => void listings.reread(listing.id),
      error => tools.say(formatMessage({ id: changeFault(error) }), SnackbarDuration.DurationToRead)
    )
  }

  const showNoSlots = (product: AdProduct) =>
    dialog.show({
      title: formatMessage({ id: 'zephra-pro.no_slots.title' }),
      description: formatMessage({ id: 'zephra-pro.no_slots.description' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        {
          text: formatMessage({
            id: product.productNotificationStatus ? 'zephra-pro.no_slots.stop' : 'zephra-pro.notify_me'
          }),
          onPress: () => handleNotificationSwitchToggle(product)
        }
      ]
    })

  const isSoldOut = ({ slotsLeft, isActive: isRunning }: AdProduct) => slotsLeft === 0 && !isRunning

  const pressProduct: PressProduct = (product, isRemovedFromList = false) => {
    const { productType } = product
    sendClick(product)
    if (productType === ProductTypes.Repost) {
      const isTooSoon = listing.statusCode === ListingStatusCodes.Active && !canBeReposted(listing)
      if (isTooSoon) return showRepostNotAllowed(product)
      // What has no price among others is free.
      if (!listing.charges) {
        return tools.say(formatMessage({ id: 'payment.price_unknown' }), SnackbarDuration.DurationToRead)
      }
      const charge = getProductCharge(listing.charges, product) ?? 0
      void tools.confirmRepost({
        credits: charge,
        listingTitle: getListingTitle(listing, locale),
        onConfirm: () => onConfirm(product, charge, isRemovedFromList)
      })
    } else if (productType === ProductTypes.AutoRepost) {
      void readAnew(tools, listing, read => openAutoRepost(navigation, read, formatMessage))
    } else if (productType === ZephraPro) void openZephraPro(product)
    else navigation.navigate(AD_PRODUCT, { listing, productType })
  }

  return { pressProduct, onDisabledProductPress }
}

export type ProductActions = ReturnType<typeof productActions>
