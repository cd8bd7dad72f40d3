import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { postedListingSubject } from '@core/host-bridge/hostBridge'
import { usePreventLeave } from '@core/navigation/usePreventLeave'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { useAtomValue, useSetAtom, useStore } from 'jotai'
import { useEffect, useState } from 'react'
import { UnconfirmedUpdateError, UnreadListingError } from '../../draft/sections/SavedListingRepository'
import { flushEditsAtom } from '../../fields/edits'
import { isUploadingAtom } from '../../gallery/uploads/uploadBatches'
import { useTexts } from '../../texts/useTexts'
import { listingCreationAlertAtom, type StepAlert, saveListingErrorAtom } from '../frame/stepAlertAtoms'
import { goToStepAtom } from '../goToStep'
import { validationActionsAtom } from '../header/headerAtoms'
import { checkIsExitBlockedAtom, exitAtom, leaveFlowAtom } from '../leaving/exitAtoms'
import { isActiveListingAtom, isPastListingAtom, otherMarketplaceAtom } from '../listingAtoms'
import { Screen } from '../Screen'
import { isNewLicenseUnverifiedAtom } from '../savedAtoms'
import { fieldsVisibilityAtom } from '../visibilityAtoms'
import { type SaveOptions, UnconfirmedCreateError } from './SaveListingUseCase'
import { isSavingAtom, triggerSaveListingAtom } from './saveAtoms'
import { saveErrorText } from './saveErrorText'
import { decideSecondaryTextsAtom, secondaryTextsActionAtom } from './secondaryTexts'

interface SaveListingParams {
  /** Step to open after the save. */
  destination: Screen
  /** Whether to leave the editor after the save, instead of opening `destination`. */
  isLeaving?: boolean
}

/** Checks and saves the draft, and then opens the next step. The agent can go back until the save starts. */
export function useSaving() {
  const t = useTexts()
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, object | undefined>>>()
  const { destination, isLeaving } = useRoute().params as SaveListingParams
  const store = useStore()
  const isUploading = useAtomValue(isUploadingAtom)
  const isConfirmingExit = useAtomValue(exitAtom)?.state === 'confirming'
  const isSaving = useAtomValue(isSavingAtom)
  const { market, isCrossListed } = useAtomValue(otherMarketplaceAtom)
  const [stage, setStage] = useState<'checking' | 'asking' | 'waiting' | 'saving' | 'unconfirmed'>('checking')
  const [afterSave, setAfterSave] = useState<{ go: () => void }>()
  // Don't start a save while a dialog asks the agent whether to leave without saving.
  const isPaused = isUploading || isConfirmingExit
  const isDue = stage === 'waiting' && !isPaused

  const start = useEffectEvent(begin)
  useEffect(() => void start(), [])
  const saveOnce = useEffectEvent(() => save())
  useEffect(() => void (isDue && saveOnce()), [isDue])
  usePreventLeave(isSaving, useSetAtom(checkIsExitBlockedAtom))
  useEffect(() => {
    if (isSaving || !afterSave) return
    setAfterSave(undefined)
    afterSave.go()
  }, [isSaving, afterSave])

  async function begin() {
    await store.set(flushEditsAtom)
    // Buyers see changes to a live listing at once, so don't save if a step has new errors, or if the lister's new
    // licence couldn't be verified. In past listings, the licence has to be verified, too: when they are reopened, only
    // drafts verify it again.
    const isLicenseDue = store.get(isPastListingAtom) && store.get(isNewLicenseUnverifiedAtom)
    const isChecked = store.get(isActiveListingAtom) || isLicenseDue
    const stepWithNewErrors = isChecked && (await store.set(validationActionsAtom)).stepWithNewErrors
    if (stepWithNewErrors) {
      const step = stepWithNewErrors.title
      const description = t('missing_required_fields_description', { step: t(step) })
      openInstead(stepWithNewErrors.screen, { description, step })
    } else if (isChecked && store.get(isNewLicenseUnverifiedAtom)) {
      openInstead(Screen.ListingType, { title: t('unchecked_title'), description: t('unchecked_description') })
    } else setStage(store.get(secondaryTextsActionAtom) === 'ask' ? 'asking' : 'waiting')
  }

  /** Opens a step instead of saving, and shows the reason. */
  function openInstead(screen: Screen, alert: Omit<StepAlert, 'isVisible'>) {
    const go = () => {
      store.set(listingCreationAlertAtom, { isVisible: true, ...alert })
      store.set(goToStepAtom, screen, { from: Screen.SaveListing })
    }
    setAfterSave({ go })
  }

  function answer(action: 'rewrite' | 'keep') {
    store.set(decideSecondaryTextsAtom, action)
    setStage('waiting')
  }

  async function save(options?: SaveOptions) {
    setStage('saving')
    const secondaryTexts = store.get(secondaryTextsActionAtom)
    const areTextsKept = isCrossListed && secondaryTexts === 'keep'
    const saved = await store.set(triggerSaveListingAtom, store.get(fieldsVisibilityAtom), {
      ...options,
      rewriteSecondaryTexts: secondaryTexts === 'rewrite'
    })
    if (saved.status === 'success') {
      const go = () => {
        if (isLeaving) return leaveSaved(saved.data, areTextsKept)
        if (areTextsKept) showAlert(t('second_texts_kept', { market }), t('second_texts_kept_description'), 'gray')
        store.set(goToStepAtom, destination, { from: Screen.SaveListing })
      }
      return setAfterSave({ go })
    }
    const exception = saved.status === 'failure' ? saved.exception : undefined
    if (exception instanceof UnconfirmedCreateError) return setStage('unconfirmed')
    const go = () => {
      showSaveError(exception)
      goBack()
    }
    setAfterSave({ go })
  }

  function leaveSaved({ listingId, statusCode }: ListingCreationEntity, areTextsKept: boolean) {
    store.set(leaveFlowAtom)
    const isDraft = (statusCode ?? ListingStatus.Draft) === ListingStatus.Draft
    const saved = t(isDraft ? 'saved_in_drafts' : 'preview_success_save')
    const description = areTextsKept ? t('saved_second_texts_kept', { saved, market }) : saved
    const alert = { color: 'green', description }
    postedListingSubject.next({ listingId: String(listingId ?? ''), alert, asksForFeedback: false })
  }

  function showSaveError(exception: unknown) {
    if (exception instanceof UnconfirmedUpdateError) {
      showAlert(t('update_unanswered_title'), t('update_unanswered_description'))
    } else if (exception instanceof UnreadListingError) {
      showAlert(t('created_unread_title'), t('created_unread_description'))
    } else store.set(saveListingErrorAtom, saveErrorText(exception, t))
  }

  function showAlert(title: string, description: string, color = 'orange') {
    store.set(listingCreationAlertAtom, { isVisible: true, title, description, color })
  }

  function goBack() {
    if (navigation.getState().index > 0) navigation.goBack()
    else store.set(goToStepAtom, Screen.Description, { from: Screen.SaveListing })
  }

  return { stage, isWaiting: stage === 'waiting' && isPaused, answer, save, goBack }
}
