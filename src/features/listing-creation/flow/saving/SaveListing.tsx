import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { atom, useSetAtom } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { UnansweredUpdateError, UnreadListingError } from '../../draft/sections/SavedListingRepository'
import { settleEditsAtom } from '../../fields/edits'
import { useTexts } from '../../texts/useTexts'
import { LoaderOverlay } from '../frame/LoaderOverlay'
import { listingCreationAlertAtom, saveListingErrorAtom } from '../frame/stepAlertAtoms'
import { goToStepAtom } from '../goToStep'
import { leaveFlowAtom } from '../leaving/exitAtoms'
import { Screen } from '../Screen'
import { fieldsVisibilityAtom } from '../visibilityAtoms'
import { type SaveOptions, UnansweredCreateError } from './SaveListingUseCase'
import { triggerSaveListingAtom } from './saveAtoms'
import { saveFailureText } from './saveFailureText'

interface SaveListingParams {
  /** The step that needs the listing on the server. */
  destination: Screen
  /** The agent leaves the flow instead. */
  isLeaving?: boolean
}

const saveAtom = atom(null, async (get, set, options?: SaveOptions) => {
  await set(settleEditsAtom)
  return set(triggerSaveListingAtom, get(fieldsVisibilityAtom), options)
})

/** Dims the step below while the draft is sent, and goes on from there. */
export function SaveListing() {
  const t = useTexts()
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, object | undefined>>>()
  const { destination, isLeaving } = useRoute().params as SaveListingParams
  const send = useSetAtom(saveAtom)
  const setError = useSetAtom(saveListingErrorAtom)
  const setAlert = useSetAtom(listingCreationAlertAtom)
  const goToStep = useSetAtom(goToStepAtom)
  const leave = useSetAtom(leaveFlowAtom)
  const [isUnanswered, setUnanswered] = useState(false)
  const isOpen = useRef(true)

  function goBack() {
    if (navigation.getState().index > 0) navigation.goBack()
    else goToStep(Screen.Description, { from: Screen.SaveListing })
  }

  const warn = (title: string, description: string) =>
    setAlert({ isVisible: true, title, description, color: 'orange' })

  async function save(options?: SaveOptions) {
    setUnanswered(false)
    const saved = await send(options)
    if (saved.status === 'failure') {
      const { exception } = saved
      if (exception instanceof UnansweredCreateError) {
        if (isOpen.current) return setUnanswered(true)
      } else if (exception instanceof UnansweredUpdateError) {
        warn(t('update_unanswered_title'), t('update_unanswered_description'))
      } else if (exception instanceof UnreadListingError) {
        warn(t('created_unread_title'), t('created_unread_description'))
      } else setError(saveFailureText(exception, t))
    }
    // The agent may have gone back meanwhile.
    if (!isOpen.current) return
    if (saved.status === 'failure') goBack()
    else if (isLeaving) leave()
    else goToStep(destination, { from: Screen.SaveListing })
  }

  const start = useEffectEvent(save)
  useEffect(() => {
    isOpen.current = true
    start()
    return () => {
      isOpen.current = false
    }
  }, [])

  return (
    <>
      {!isUnanswered && <LoaderOverlay text={t('saving')} />}
      <VimbleCompactModal
        isVisible={isUnanswered}
        headline={t('save_unanswered_title')}
        dataAutomationId="save-unanswered"
        onClose={goBack}
        onBackdropPress={goBack}
      >
        <VimbleCompactModal.Body>
          <Text typography="body/s">{t('save_unanswered_description')}</Text>
        </VimbleCompactModal.Body>
        <VimbleCompactModal.Footer
          primaryLabel={t('save_again')}
          secondaryLabel={t('not_now')}
          onPressPrimary={() => save({ isSentAgain: true })}
          onPressSecondary={goBack}
        />
      </VimbleCompactModal>
    </>
  )
}
