import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { useNavigation } from '@react-navigation/native'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { currentUserAtom } from '../../flow/accountAtoms'
import { listingCreationAlertAtom } from '../../flow/frame/stepAlertAtoms'
import { firstStepInErrorAtom, validationActionsAtom } from '../../flow/header/headerAtoms'
import { leaveFlowAtom } from '../../flow/leaving/exitAtoms'
import { useHostNavigation } from '../../flow/leaving/HostNavigation'
import { hasSavedAtom } from '../../flow/saving/saveAtoms'
import { showAlertAtom } from '../../gallery/alertAtoms'
import { useTexts } from '../../texts/useTexts'
import { packageNameOf } from '../packageNameOf'
import { refreshOfferingsAtom } from '../platforms/productAtoms'
import { type ListingActionDetails, ListingActionType, listingActionDetailsAtom } from './actionAtoms'
import { finishPostingAtom } from './finishPostingAtom'
import { outcomeOf, successText } from './outcomeOf'
import { postingLoadingAtom, postListingActionAtom, releasePostingAtom } from './postingAtoms'
import { previewUIAtom, showSuspendedModalAtom } from './previewAtoms'
import { useShortage } from './useShortage'
import { useTrackPreviewPost } from './useTrackPreviewPost'

/** What the agent is asked to confirm; nothing while they are not. */
export const confirmationAtom = atom<ListingActionDetails | null>(null)

/** Checks every step. Gives what the agent would agree to, with the prices of this moment, or the first step in error. */
const prepareAtom = atom(null, async (get, set) => {
  const { isUnchecked } = await set(validationActionsAtom)
  return {
    isUnchecked,
    failing: get(firstStepInErrorAtom),
    details: get(listingActionDetailsAtom),
    hasSuspendedImages: get(previewUIAtom).suspendedImagesCount > 0
  }
})

/** A live listing has been saved on the way here, if the agent has changed anything. */
const saveAtom = atom(null, async (get, set, finish: () => Promise<void>) => {
  if (get(postingLoadingAtom).isLoading) return
  if (!get(hasSavedAtom)) return set(leaveFlowAtom)
  set(postingLoadingAtom, { isLoading: true, actionType: ListingActionType.Save })
  await finish()
})

/** What the button below the preview does, up to leaving the flow. */
export function usePosting() {
  const t = useTexts()
  const host = useHostNavigation()
  const track = useScreenEventTracker()
  const trackPreviewPost = useTrackPreviewPost()
  const user = useAtomValue(currentUserAtom)
  const { actionType } = useAtomValue(listingActionDetailsAtom)
  const prepare = useSetAtom(prepareAtom)
  const save = useSetAtom(saveAtom)
  const post = useSetAtom(postListingActionAtom)
  const release = useSetAtom(releasePostingAtom)
  const finish = useSetAtom(finishPostingAtom)
  const setStepAlert = useSetAtom(listingCreationAlertAtom)
  const showAlert = useSetAtom(showAlertAtom)
  const confirm = useSetAtom(confirmationAtom)
  const refreshPrices = useSetAtom(refreshOfferingsAtom)
  const showSuspendedModal = useSetAtom(showSuspendedModalAtom)
  const getShortageAlert = useShortage()
  const preview = useNavigation()
  const [isPreparing, setPreparing] = useState(false)

  function ask(details: ListingActionDetails) {
    trackPreviewPost(details)
    confirm(details)
  }

  async function handlePost({ isWithoutSuspended = false } = {}) {
    if (actionType === ListingActionType.Save) {
      const alert = { color: 'green', description: successText(actionType, t) }
      return save(() => finish(alert, { host, track }))
    }
    setPreparing(true)
    const { failing, isUnchecked, details, hasSuspendedImages } = await prepare()
    setPreparing(false)
    // Whoever has gone elsewhere meanwhile is not asked there, nor when they come back.
    if (!preview.isFocused()) return
    if (failing) {
      const step = failing.title
      setStepAlert({ isVisible: true, description: t('missing_required_fields_description', { step: t(step) }), step })
    } else if (isUnchecked) {
      setStepAlert({ isVisible: true, title: t('unchecked_title'), description: t('unchecked_description') })
    } else if (details.offers.length === 0) {
      const heading = t('preview_no_price_title')
      const description = t(details.obstacle ?? 'preview_no_price', { packageName: packageNameOf(user) })
      showAlert({ color: 'red', heading, description, offsetBottomNav: true })
      // The next press finds what has become of it.
      refreshPrices()
    } else if (hasSuspendedImages && !isWithoutSuspended) showSuspendedModal(true)
    else ask(details)
  }

  async function postConfirmed(details: ListingActionDetails) {
    confirm(null)
    const result = await post(details)
    if (!result) return
    const { isPosted, isShort, shortOn, alert } = outcomeOf({ result, actionType: details.actionType, user }, t)
    showAlert({ ...(isShort ? getShortageAlert(details, alert, shortOn) : alert), offsetBottomNav: true })
    if (isPosted) await finish(alert, { host, track })
    else release()
  }

  return {
    /** Every step is being checked. */
    isPreparing,
    handlePost: () => handlePost(),
    postConfirmed,
    /** The agent has been told that buyers will not see the suspended photos. */
    proceedWithoutSuspended: () => handlePost({ isWithoutSuspended: true })
  }
}
