import { useAtomValue, useSetAtom } from 'jotai'
import { useRef } from 'react'
import { isUnconfirmed } from '../frame/failureTexts'
import { useSave } from '../frame/useSave'
import { useProfileEvents } from '../useProfileEvents'
import { PitchRefusedError } from './pitchUseCases'
import {
  cancelGeneratedPitchActionAtom,
  changeDescriptionActionAtom,
  clearPitchDraftAtom,
  generateSellerPitchAtoms,
  isSavedAtom,
  markPitchUnconfirmedAtom,
  pitchCountAtom,
  reloadPitchCountAtom,
  SellerPitchMode,
  savedTextAtom,
  saveSellerPitchAtoms,
  sellerPitchDescriptionAtom,
  sellerPitchEnabledAtom,
  sellerPitchModeAtom,
  suggestPitchAtom,
  toggleSellerPitchAtoms,
  validationErrorAtom
} from './sellerPitchAtoms'
import { mapSellerPitchExceptionToValidationError, ValidationError, validateSellerPitch } from './validateSellerPitch'

const yesOrNo = (is: boolean) => (is ? 'Y' : 'N')

/** Returns the state of the agent's pitch to sellers, and the actions for it. */
export function useSellWithMe() {
  const report = useProfileEvents()
  const enabled = useAtomValue(sellerPitchEnabledAtom)
  const mode = useAtomValue(sellerPitchModeAtom)
  const initialText = useAtomValue(savedTextAtom)
  const description = useAtomValue(sellerPitchDescriptionAtom)
  const isSaved = useAtomValue(isSavedAtom)
  const validationError = useAtomValue(validationErrorAtom)
  const count = useAtomValue(pitchCountAtom)
  const setValidationError = useSetAtom(validationErrorAtom)
  const setDescription = useSetAtom(changeDescriptionActionAtom)
  const clearDraft = useSetAtom(clearPitchDraftAtom)
  const markUnconfirmed = useSetAtom(markPitchUnconfirmedAtom)
  const suggest = useSetAtom(suggestPitchAtom)
  const cancelSuggestion = useSetAtom(cancelGeneratedPitchActionAtom)
  const reloadPitchCount = useSetAtom(reloadPitchCountAtom)
  /** Number of times that the agent has regenerated the suggestion during this edit. */
  const rewrites = useRef(0)

  const isGenerated = mode === SellerPitchMode.Generated

  const sendSwitch = useSave(toggleSellerPitchAtoms, { onSaved: () => {} })
  const sendText = useSave(saveSellerPitchAtoms, {
    onSaved: clearDraft,
    onFailed: exception => {
      if (exception instanceof PitchRefusedError) {
        setValidationError(mapSellerPitchExceptionToValidationError(exception.message))
      } else if (isUnconfirmed(exception)) markUnconfirmed()
      else setValidationError(ValidationError.SaveFailed)
    },
    describeFailure: exception =>
      exception instanceof PitchRefusedError ? { title: 'failed_to_save', message: 'racial_error' } : undefined
  })
  const requestPitch = useSave(generateSellerPitchAtoms, {
    progressMessage: 'seller_generating',
    successMessage: null,
    onSaved: suggest,
    onFailed: reloadPitchCount,
    describeFailure: exception => ({
      title: 'seller_not_generated',
      message:
        exception instanceof PitchRefusedError || !isUnconfirmed(exception)
          ? 'seller_not_generated_retry'
          : 'seller_not_generated_lost'
    })
  })

  function toggle() {
    report('swm_feature_click', { feature_action: enabled ? 'OFF' : 'ON' })
    sendSwitch(!enabled)
  }

  function generate() {
    if (isGenerated) rewrites.current += 1
    report(isGenerated ? 'swm_regenerate_summary' : 'swm_generate_summary_click', { rewrites: rewrites.current })
    requestPitch()
  }

  /** Saves the pitch. Returns false if the text is invalid. */
  function save(): boolean {
    const error = validateSellerPitch(description)
    setValidationError(error)
    if (error) return false
    report('swm_summary_saved', {
      action: 'save',
      ai_generated: yesOrNo(isGenerated),
      character_count: description.length,
      edited_ai_summary: yesOrNo(isGenerated),
      final_text: description,
      initial_text: initialText,
      rewrite_limit_reached: yesOrNo(count.status === 'success' && count.data.remainingPitchCount <= 0),
      rewrites: rewrites.current,
      summary_type: 'accepted_ai_summary'
    })
    rewrites.current = 0
    sendText()
    return true
  }

  function cancel() {
    report('swm_edit_cancel', {
      action: 'cancel',
      final_text: description,
      ai_generated: yesOrNo(isGenerated),
      rewrites: rewrites.current
    })
    rewrites.current = 0
    cancelSuggestion()
  }

  return {
    state: { enabled, isShown: enabled && initialText !== '', mode, description, isSaved, validationError },
    actions: { toggle, setDescription, generate, save, cancel }
  }
}
