import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { currentUserAtom } from '../../flow/accountAtoms'
import { listingCreationAlertAtom } from '../../flow/frame/stepAlertAtoms'
import { firstStepInErrorAtom, validationActionsAtom } from '../../flow/header/headerAtoms'
import { useHostNavigation } from '../../flow/leaving/HostNavigation'
import { showAlertAtom } from '../../gallery/alertAtoms'
import { useTexts } from '../../texts/useTexts'
import { packageNameOf } from '../packageNameOf'
import { type ListingActionDetails, ListingActionType, listingActionDetailsAtom } from './actionAtoms'
import { finishPostingAtom } from './finishPostingAtom'
import { outcomeOf, successText } from './outcomeOf'
import { postingLoadingAtom, postListingActionAtom, releasePostingAtom } from './postingAtoms'
import { previewUIAtom, showSuspendedModalAtom } from './previewAtoms'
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

const saveAtom = atom(null, (get, set) => {
  if (get(postingLoadingAtom).isLoading) return false
  set(postingLoadingAtom, { isLoading: true, actionType: ListingActionType.Save })
  return true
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
  const startSaving = useSetAtom(saveAtom)
  const post = useSetAtom(postListingActionAtom)
  const release = useSetAtom(releasePostingAtom)
  const finish = useSetAtom(finishPostingAtom)
  const setStepAlert = useSetAtom(listingCreationAlertAtom)
  const showAlert = useSetAtom(showAlertAtom)
  const confirm = useSetAtom(confirmationAtom)
  const showSuspendedModal = useSetAtom(showSuspendedModalAtom)

  function ask(details: ListingActionDetails) {
    trackPreviewPost(details)
    confirm(details)
  }

  async function handlePost({ isWithoutSuspended = false } = {}) {
    if (actionType === ListingActionType.Save) {
      const description = successText(actionType, t)
      if (startSaving()) await finish({ color: 'green', description }, { host, track })
      return
    }
    const { failing, isUnchecked, details, hasSuspendedImages } = await prepare()
    if (failing) {
      const step = failing.title
      setStepAlert({ isVisible: true, description: t('missing_required_fields_description', { step: t(step) }), step })
    } else if (isUnchecked) {
      setStepAlert({ isVisible: true, title: t('unchecked_title'), description: t('unchecked_description') })
    } else if (details.offers.length === 0) {
      const heading = t('preview_no_price_title')
      const description = t(details.obstacle ?? 'preview_no_price', { packageName: packageNameOf(user) })
      showAlert({ color: 'red', heading, description, offsetBottomNav: true })
    } else if (hasSuspendedImages && !isWithoutSuspended) showSuspendedModal(true)
    else ask(details)
  }

  async function postConfirmed(details: ListingActionDetails) {
    confirm(null)
    const result = await post(details)
    if (!result) return
    const { isPosted, alert } = outcomeOf({ result, actionType: details.actionType, user }, t)
    showAlert({ ...alert, offsetBottomNav: true })
    if (isPosted) await finish(alert, { host, track })
    else release()
  }

  return {
    handlePost: () => handlePost(),
    postConfirmed,
    /** The agent has been told that buyers will not see the suspended photos. */
    proceedWithoutSuspended: () => handlePost({ isWithoutSuspended: true })
  }
}
