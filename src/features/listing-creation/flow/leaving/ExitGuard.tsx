import { confirmBeforeUnload } from '@platform/navigation/confirmBeforeUnload'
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
import { isCreationUnconfirmedAtom } from '../saving/saveAtoms'
import { exitAtom, hasUnsavedChangesAtom, leaveFlowAtom, notifyListingsChangedAtom, requestExitAtom } from './exitAtoms'
import { useHostNavigation } from './HostNavigation'

/** Asks for confirmation before the agent leaves the editor with unsaved changes, whichever way they leave. */
export function ExitGuard() {
  const t = useTexts()
  const host = useHostNavigation()
  const steps = useAtomValue(stepNavigationAtom)
  const isSaveEnabled = useAtomValue(isSaveEnabledAtom)
  const isCreationUnconfirmed = useAtomValue(isCreationUnconfirmedAtom)
  // Don't offer to save if the listing may already have been created, because that could create a second one.
  const canSave = isSaveEnabled && !isCreationUnconfirmed
  const confirmation = isSaveEnabled ? 'exit_description' : 'exit_description_unsaveable'
  const description = isCreationUnconfirmed ? 'exit_doubt_description' : confirmation
  const [exit, setExit] = useAtom(exitAtom)
  const request = useSetAtom(requestExitAtom)
  const leave = useSetAtom(leaveFlowAtom)
  const notifyListingsChanged = useSetAtom(notifyListingsChangedAtom)
  const hasUnsavedChanges = useSetAtom(hasUnsavedChangesAtom)
  // Keep the user loaded, because leaving the editor depends on it.
  useAtomValue(currentUserAtom)

  const canLeave = exit?.state === 'allowed'
  const isFocused = useIsFocused()
  usePreventRemove(!canLeave, ({ data: { action } }) => request({ action, isFromAbove: !isFocused }))
  useEffect(() => confirmBeforeUnload(hasUnsavedChanges), [hasUnsavedChanges])
  useEffect(() => {
    if (exit?.state !== 'allowed') return
    notifyListingsChanged()
    // Skip the action if a deep link has opened another screen meanwhile, because the action would close that screen.
    if (isFocused || exit.isFromAbove) host.dispatch(exit.action)
  }, [exit, host, isFocused, notifyListingsChanged])

  const stay = () => setExit(null)
  const save = () => {
    setExit(exit && { ...exit, state: 'checking' })
    steps?.navigate(Screen.SaveListing, { isLeaving: true })
  }
  return (
    <VimbleCompactModal
      isVisible={exit?.state === 'confirming'}
      headline={t(isCreationUnconfirmed ? 'exit_doubt_title' : 'exit_title')}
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
