import { bestEffort } from '@core/network/bestEffort'
import type { Refusal } from '@core/payments/faults'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { Module } from '../../../base/constants/listingModules'
import { UPSELL_SCREEN } from '../../../base/constants/screenNames'
import type { TextId } from '../../../base/texts/Texts'
import { usePaymentLock } from '../../../kit/hooks/usePaymentLock'
import { useShowListings } from '../../../kit/hooks/useShowListings'
import { useUpsell } from '../../../kit/hooks/useUpsell'
import { openURL } from '../../../kit/links/openURL'
import { PAYMENT_ERROR_TEXTS, PaymentErrorCode } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { getUpdatedListingAfterPosting } from '../../web/offers'
import { useLeaveFlow } from '../frame/useLeaveFlow'
import { canSaveListing, showAllModulesError, validateListing } from '../frame/validation'
import { saveListing } from '../requests/operations'
import { AppActions } from '../store/actions'
import type { ModuleName } from '../store/states'
import { useLcv3Store } from '../store/useLcv3Store'
import { EventType } from '../tracking/events'
import { trackModuleEvent } from '../tracking/trackers'
import { FinalActionType, getAdProductErrorMessageId, getFinalAction } from './finalAction'
import { reloadPrices } from './reloadPrices'
import { useLcv3Feedback } from './useLcv3Feedback'

/** Returns the two final actions: posting the listing for credits, and saving it without posting. */
export function useFinalActions() {
  const store = useLcv3Store()
  const { adProducts, auth, listings, upsellService } = useStore()
  const { reportOffer } = useUpsell()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const leave = useLeaveFlow()
  const showListings = useShowListings()
  const displayLcv3Feedback = useLcv3Feedback()
  const { formatMessage, globalAlert } = store.globals

  const setLoading = (payload: string) => store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload })
  /** Leaves the flow, and opens the list that now contains the listing. */
  const redirect = (status: string) => leave(() => showListings(status, store.listing.isEditListing))

  /** Whether the listing is valid. If not, marks the invalid modules and shows an alert about the first one. */
  async function validateAllModules(): Promise<boolean> {
    const { signInCount } = auth
    const errorModules = Object.keys(
      await validateListing({ store, startIndex: 0, allowDisabledModules: true })
    ) as ModuleName[]
    // Don't charge an agent who has signed out meanwhile.
    if (signInCount !== auth.signInCount) return false
    if (errorModules.length === 0) return true
    store.appDispatch({ type: AppActions.UpdateModulesStatus, payload: { errorModules } })
    showAllModulesError(store, errorModules)
    return false
  }

  /** Posts or reposts the listing. Resolves to null on success, and to an error code otherwise. */
  async function applyAction(): Promise<Refusal['code'] | null> {
    const { id, statusCode } = store.listing.data
    const { actionType, finalCharge: charge } = getFinalAction(store)
    const origin = originOf('editor')
    let rejection: Refusal['code'] = ''
    const onRejected = (code: Refusal['code']) => {
      rejection = code ?? ''
    }
    const isRepost = actionType === FinalActionType.Repost && statusCode === ListingStatus.Active
    const isDone = isRepost
      ? await adProducts.repostListing({ listingId: id!, charge, origin }, undefined, onRejected)
      : await listings.activateListing({ id: id!, charge, origin }, undefined, onRejected, false)
    return isDone ? null : rejection
  }

  function showRejection(code: Refusal['code'], actionType: FinalActionType) {
    const isPost = actionType === FinalActionType.Post
    const action = formatMessage({
      id: isPost ? 'module.preview.actions.post.literal' : `module.preview.actions.${actionType}`
    }).toLowerCase()
    // If the outcome of the payment is unknown, the listing may have been posted.
    const isUnknown = code === PaymentErrorCode.OutcomeUnknown
    const description: TextId = isUnknown
      ? 'posting.outcome_unknown'
      : (PAYMENT_ERROR_TEXTS[code ?? ''] ?? getAdProductErrorMessageId(code))
    globalAlert.show({
      color: isUnknown ? 'orange' : 'red',
      heading: formatMessage({ id: isUnknown ? 'posting.outcome_unknown.heading' : 'common.something_went_wrong' }),
      description: formatMessage({ id: description }, { action }),
      autoHide: false,
      offsetBottomNav: true
    })
  }

  /** Opens the upsell offer for the posted listing if there is one, or else the agent's listings. */
  async function enableUpsell(success: string) {
    const { id, isCommercial } = store.listing.data
    const showPosted = () => continueWhenReady(() => redirect(ListingStatus.Active))
    try {
      const [updated] = await Promise.all([
        bestEffort(getUpdatedListingAfterPosting(id!, store.globals.locale)),
        bestEffort(upsellService.fetchProductEligibility(String(id)))
      ])
      if (!updated) return showPosted()
      const listing = updated as Listing
      if (reportOffer({ ...listing, isCommercial: isCommercial === true })) {
        return continueWhenReady(() => leave(() => openURL(UPSELL_SCREEN, { listing })))
      }
      continueWhenReady(() => {
        redirect(ListingStatus.Active)
        displayLcv3Feedback(success)
      })
    } catch {
      showPosted()
    }
  }

  /** Resolves to whether the listing was posted. */
  async function postListing(): Promise<boolean> {
    if (store.app.loadingMessageId) return false
    const { actionType } = getFinalAction(store)
    const { signInCount } = auth
    setLoading(`loader.final_action.${actionType}`)
    try {
      if (!(await validateAllModules())) return false
      const rejection = await runLocked(applyAction)
      if (signInCount !== auth.signInCount) return false
      if (rejection !== null) {
        showRejection(rejection, actionType)
        // The prices may have changed.
        void reloadPrices(store)
        return false
      }
      const success = formatMessage({ id: `ad_products.success.${actionType}` })
      globalAlert.show({ color: 'green', description: success, offsetBottomNav: true })
      void trackModuleEvent(Module.Preview, EventType.Next, store)
      // Keep the loader up until the flow closes, because edits made now would be lost.
      await enableUpsell(success)
      return true
    } finally {
      setLoading('')
    }
  }

  async function updateListingAndExit(): Promise<void> {
    if (store.app.loadingMessageId) return
    setLoading('loader.saving')
    const save = async () => (await canSaveListing(store)) && (await saveListing(store))
    const isSaved = await runLocked(save).finally(() => setLoading(''))
    if (!isSaved) return
    continueWhenReady(() => {
      const description = formatMessage({ id: 'common.listing_updated' })
      globalAlert.show({ color: 'green', description, offsetBottomNav: true })
      redirect(store.listing.data.statusCode ?? ListingStatus.Draft)
    })
  }

  return { isHeld: isLocked, postListing, updateListingAndExit }
}
