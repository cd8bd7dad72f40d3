import { confirmBeforeUnload } from '@platform/confirmBeforeUnload'
import { useIsFocused, usePreventRemove } from '@react-navigation/native'
import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useTexts } from '../../texts/useTexts'
import { currentUserAtom } from '../accountAtoms'
import { stepNavigationAtom } from '../goToStep'
import { Screen } from '../Screen'
import { isSaveEnabledAtom } from '../savedAtoms'
import { isCreationInDoubtAtom } from '../saving/saveAtoms'
import { exitAtom, leaveFlowAtom, requestExitAtom, tellOfSavesAtom, wouldLoseAtom } from './exitAtoms'
import { useHostNavigation } from './HostNavigation'

/** Asks agents who would lose something by leaving, whichever way they leave. */
export function ExitGuard() {
  const t = useTexts()
  const host = useHostNavigation()
  const steps = useAtomValue(stepNavigationAtom)
  const isSaveEnabled = useAtomValue(isSaveEnabledAtom)
  const isInDoubt = useAtomValue(isCreationInDoubtAtom)
  // Saving again could create the listing twice.
  const canSave = isSaveEnabled && !isInDoubt
  const saveable = isSaveEnabled ? 'exit_description' : 'exit_description_unsaveable'
  const description = isInDoubt ? 'exit_doubt_description' : saveable
  const [exit, setExit] = useAtom(exitAtom)
  const request = useSetAtom(requestExitAtom)
  const leave = useSetAtom(leaveFlowAtom)
  const tellOfSaves = useSetAtom(tellOfSavesAtom)
  const wouldLose = useSetAtom(wouldLoseAtom)
  // Keep the user loaded, because leaving the flow depends on it.
  useAtomValue(currentUserAtom)

  const isFree = exit?.state === 'free'
  const isFocused = useIsFocused()
  usePreventRemove(!isFree, ({ data: { action } }) => request({ action, isFromAbove: !isFocused }))
  useEffect(() => confirmBeforeUnload(wouldLose), [wouldLose])
  useEffect(() => {
    if (exit?.state !== 'free') return
    tellOfSaves()
    // If a link has opened another screen meanwhile, the action would close that one.
    if (isFocused || exit.isFromAbove) host.dispatch(exit.action)
  }, [exit, host, isFocused, tellOfSaves])

  const stay = () => setExit(null)
  const save = () => {
    setExit(exit && { ...exit, state: 'checking' })
    steps?.navigate(Screen.SaveListing, { isLeaving: true })
  }
  return (
    <VimbleCompactModal
      isVisible={exit?.state === 'asked'}
      headline={t(isInDoubt ? 'exit_doubt_title' : 'exit_title')}
      dataAutomationId="exit"
      onClose={stay}
      onBackdropPress={stay}
    >
      <VimbleCompactModal.Body>
        <Text typography="body/s">{t(description)}</Text>
      </VimbleCompactModal.Body>
      <VimbleCompactModal.Footer
        id="exit"
        secondaryLabel={t('exit_without_saving')}
        onPressSecondary={() => leave()}
        primaryLabel={t(canSave ? 'exit_save' : 'exit_stay')}
        onPressPrimary={canSave ? save : stay}
      />
    </VimbleCompactModal>
  )
}
