import * as events from '../../base/analytics/listingEvents'
import { AdProductsAnalyticsMapper } from '../../base/analytics/mappers/AdProductsAnalyticsMapper'
import { eventPayLoadOf } from '../../base/analytics/mappers/BaseMapper'
import { ProductTypes } from '../../base/constants/adProducts'
import { useLocalize } from '../../base/contexts/useLocalize'
import { isoDateStringToHumanReadableDate } from '../../base/dates/formats'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { getProductFromListing } from '../../stores/ad-products/products'
import type { AdProduct, Listing } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

interface Family {
  category: string
  /** Event for a booking with weekly renewal. Bookings without renewal send `book` instead. */
  autoBook: string
  book: string
  /** Events for the dialogs that ask for confirmation before the weekly renewal is switched off or on. */
  turnOff: { cancel: string; confirm: string }
  turnOn: { cancel: string; confirm: string }
}

const boost: Family = {
  category: events.ADPRODUCT_CATEGORY_BOOST,
  autoBook: events.ADPRODUCT_CLICK_BOOST_AUTO_BOOK,
  book: events.ADPRODUCT_CLICK_BOOST_BOOK,
  turnOff: {
    cancel: events.ADPRODUCT_CLICK_BOOST_CANCEL_TURN_OFF_AUTOBOOST,
    confirm: events.ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_OFF_AUTOBOOST
  },
  turnOn: {
    cancel: events.ADPRODUCT_CLICK_BOOST_CANCEL_TURN_ON_AUTOBOOST,
    confirm: events.ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_ON_AUTOBOOST
  }
}
const zephra: Family = {
  category: events.ADPRODUCT_CATEGORY_ZEPHRA,
  autoBook: events.ADPRODUCT_CLICK_ZEPHRA_AUTO_BOOK,
  book: events.ADPRODUCT_CLICK_ZEPHRA_BOOK,
  turnOff: {
    cancel: events.ADPRODUCT_CLICK_ZEPHRA_CANCEL_TURN_OFF_AUTOZEPHRA,
    confirm: events.ADPRODUCT_CLICK_ZEPHRA_CONFIRM_TURN_OFF_AUTOZEPHRA
  },
  turnOn: {
    cancel: events.ADPRODUCT_CLICK_ZEPHRA_CANCEL_TURN_ON_AUTOZEPHRA,
    confirm: events.ADPRODUCT_CLICK_ZEPHRA_CONFIRM_TURN_ON_AUTOZEPHRA
  }
}
const spotlight: Family = {
  category: events.ADPRODUCT_CATEGORY_SPOTLIGHT,
  autoBook: events.ADPRODUCT_CLICK_SPOTLIGHT_AUTO_BOOK,
  book: events.ADPRODUCT_CLICK_SPOTLIGHT_BOOK,
  turnOff: {
    cancel: events.ADPRODUCT_CLICK_CANCEL_TURN_OFF_AUTOSPOTLIGHT,
    confirm: events.ADPRODUCT_CLICK_CONFIRM_TURN_OFF_AUTOSPOTLIGHT
  },
  turnOn: {
    cancel: events.ADPRODUCT_CLICK_CANCEL_TURN_ON_AUTOSPOTLIGHT,
    confirm: events.ADPRODUCT_CLICK_CONFIRM_TURN_ON_AUTOSPOTLIGHT
  }
}

const families: Partial<Record<string, Family>> = {
  [ProductTypes.Boost]: boost,
  [ProductTypes.BoostV2]: boost,
  [ProductTypes.Spotlight]: spotlight,
  [ProductTypes.RankedSpotlight]: spotlight,
  [ProductTypes.Zephra]: zephra
}

const labels = events.ZEPHRA_PRO_EVENT_LABEL
const popup_name = events.ZEPHRA_PRO_POPUP_NAMES.ZEPHRA_PRO_DETAILS

/** Returns functions that report actions on the ad product's screen. Zephra Pro has its own events. */
export function useProductAnalytics(listing: Listing, charge: number | undefined) {
  const { auth, balanceCredit, listings } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { adproductAnalytics, zephraProAnalytics } = useAnalytics()
  const listing_id = listing.id
  const agent_id = auth.data?.user.agentId

  const send = (category: string, event: string, label?: string) => {
    const mapper = new AdProductsAnalyticsMapper({
      listing,
      isDeeplinkFromNotification: listings.isDisplayedListingFromNotification,
      currentCampaign: listings.currentCampaign
    })
    adproductAnalytics.sendAnalytics(category, event, mapper.map({ ListingID: listing.id, NoOfCredits: charge }), label)
  }
  const sendPro = (label: string, payload: object) => zephraProAnalytics.sendAnalytics(eventPayLoadOf(payload), label)
  const isPro = (productType: string) => productType === ProductTypes.ZephraPro

  const sendBookAnalyticsEvent = ({ productType, isAuto = false }: AdProduct) => {
    if (isPro(productType)) {
      const older = (['zephra', 'boost-v2'] as const).find(
        type => getProductFromListing(listing.products, type)?.isActive
      )
      const older_product = older === 'boost-v2' ? 'boost' : (older ?? null)
      sendPro(labels.ZEPHRA_PRO_NOW_CLICK, { popup_name, credits_used: charge, older_product, listing_id, agent_id })
      return
    }
    const family = families[productType]
    if (family) send(family.category, isAuto ? family.autoBook : family.book, isAuto ? 'Auto' : '1 week')
  }

  /** Reports a press on the renewal switch of a running product. */
  const sendAutoAnalyticEvent = ({ productType, isAuto = false }: AdProduct) => {
    if (isPro(productType)) {
      const label = isAuto ? labels.AUTO_ZEPHRA_PRO_CANCELLED : labels.AUTO_ZEPHRA_PRO_CONFIRM
      sendPro(label, { popup_name, listing_id, agent_id })
      return
    }
    const family = families[productType]
    if (family) send(family.category, events.ADPRODUCT_CLICK_AUTO_SWITCH)
  }

  const sendAnswer = (answer: 'cancel' | 'confirm', { productType, isAuto = false, endDate }: AdProduct) => {
    if (isPro(productType)) {
      if (!isAuto) return
      const end_date = isoDateStringToHumanReadableDate(endDate, locale, undefined, formatMessage({ id: 'hours' }))
      const payload = { action: 'cancel', ...(answer === 'cancel' && { listing_id }), end_date }
      sendPro(labels.AUTO_ZEPHRA_PRO_CANCELLED, payload)
      return
    }
    const family = families[productType]
    if (family) send(family.category, family[isAuto ? 'turnOff' : 'turnOn'][answer])
  }

  /** Reports the agent's answer to the confirmation before booking Zephra Pro. */
  const sendZephraProAnswer = (confirmation: 'cancel' | 'confirm') =>
    sendPro(confirmation === 'cancel' ? labels.ZEPHRA_PRO_CANCELLED : labels.ZEPHRA_PRO_CONFIRMED, {
      confirmation,
      credits_deducted: charge,
      current_balance: balanceCredit.data ?? 0
    })

  return {
    sendBookAnalyticsEvent,
    sendAutoAnalyticEvent,
    sendCancelAutoAnalytics: (product: AdProduct) => sendAnswer('cancel', product),
    sendConfirmAutoAnalytics: (product: AdProduct) => sendAnswer('confirm', product),
    sendZephraProAnswer
  }
}
