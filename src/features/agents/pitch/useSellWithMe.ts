import { useAtomValue, useSetAtom } from 'jotai'
import { useRef } from 'react'
import { isUnconfirmed } from '../frame/failureTexts'
import { useSave } from '../frame/useSave'
import { useProfileEvents } from '../useProfileEvents'
import { PitchRefusedError } from './pitchUseCases'
import {
  cancelGeneratedPitchActionAtom,
  changeDescriptionActionAtom,
  countPitchesAtom,
  doubtPitchAtom,
  dropPitchDraftAtom,
  generateSellerPitchAtoms,
  isSavedAtom,
  pitchCountAtom,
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
  const dropDraft = useSetAtom(dropPitchDraftAtom)
  const doubt = useSetAtom(doubtPitchAtom)
  const suggest = useSetAtom(suggestPitchAtom)
  const putBack = useSetAtom(cancelGeneratedPitchActionAtom)
  const countPitches = useSetAtom(countPitchesAtom)
  /** Number of regenerated suggestions during this edit. */
  const rewrites = useRef(0)

  const isGenerated = mode === SellerPitchMode.Generated

  const sendSwitch = useSave(toggleSellerPitchAtoms, { onSaved: () => {} })
  const sendText = useSave(saveSellerPitchAtoms, {
    onSaved: dropDraft,
    onFailed: exception => {
      if (exception instanceof PitchRefusedError) {
        setValidationError(mapSellerPitchExceptionToValidationError(exception.message))
      } else if (isUnconfirmed(exception)) doubt()
      else setValidationError(ValidationError.SaveFailed)
    },
    describeFailure: exception =>
      exception instanceof PitchRefusedError ? { title: 'failed_to_save', message: 'racial_error' } : undefined
  })
  const askForPitch = useSave(generateSellerPitchAtoms, {
    saving: 'seller_generating',
    saved: null,
    onSaved: suggest,
    onFailed: countPitches,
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
    askForPitch()
  }

  /** Returns false if the text is invalid. */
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
    putBack()
  }

  return {
    state: { enabled, isShown: enabled && initialText !== '', mode, description, isSaved, validationError },
    actions: { toggle, setDescription, generate, save, cancel }
  }
}
