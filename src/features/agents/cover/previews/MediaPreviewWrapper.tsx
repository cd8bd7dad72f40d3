import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useSetAtom, useStore } from 'jotai'
import { memo, type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { ConfirmationModal } from '../../parts/ConfirmationModal'
import { LeavingConfirmation } from '../../parts/LeavingConfirmation'
import { carouselMediaAtom } from '../../state/profileAtoms'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { restoreCoverAtom } from '../saving/coverAtoms'

interface MediaPreviewWrapperProps {
  title: string
  onSave: () => void
  isSaveDisabled: boolean
  /** Whether saving replaces the whole cover. Replacing a slideshow needs a confirmation. */
  isNewCover?: boolean
  /** Defaults to "Save". */
  saveButtonTitle?: string
  /** Whether leaving needs a confirmation. */
  hasChanges?: boolean
  /** Whether the cover has been saved or deleted. Then the profile opens again. */
  isDone: boolean
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Frame of the screens that preview a cover. */
export const MediaPreviewWrapper = memo(function MediaPreviewWrapper({
  title,
  onSave,
  isSaveDisabled,
  isNewCover = false,
  saveButtonTitle,
  hasChanges = false,
  isDone,
  contentStyle,
  children
}: MediaPreviewWrapperProps) {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  // Don't ask on a screen in the background: a cover selected from here may have been saved on top of it.
  const isFocused = useIsFocused()
  const restoreCover = useSetAtom(restoreCoverAtom)
  const { showError } = useToast()
  const tellOfFailure = useEffectEvent(() =>
    showError({ title: t('cover_not_restored'), message: t('cover_not_restored_message') })
  )
  useEffect(() => () => restoreCover(tellOfFailure), [restoreCover])

  const store = useStore()
  // Count the slides now: after a failed save, the profile may also have parts of the new cover.
  const [slides] = useState(() => (isNewCover ? (store.get(carouselMediaAtom)?.length ?? 0) : 0))
  const [question, setQuestion] = useState<'open' | 'agreed'>()
  const save = () => {
    if (slides > 1 && question !== 'agreed') setQuestion('open')
    else onSave()
  }

  // Navigate in an effect, once `LeavingConfirmation` is no longer needed.
  useEffect(() => {
    if (isDone && navigation.isFocused()) navigation.popTo(Screen.AgentProfile)
  }, [isDone, navigation])
  return (
    <>
      <EditScreenWrapper
        theme="dark"
        header={{ title, titlePosition: 'left' }}
        footer={[
          {
            title: saveButtonTitle ?? t('save'),
            testID: 'save-cover-button',
            disabled: isSaveDisabled || isDone,
            onPress: save
          }
        ]}
        style={[styles.content, contentStyle]}
      >
        {children}
      </EditScreenWrapper>
      <ConfirmationModal
        isVisible={question === 'open'}
        title={t('slideshow_replace_title')}
        description={t('slideshow_replace_description', { count: slides })}
        confirmButtonText={t('slideshow_replace_confirm')}
        onClose={() => setQuestion(undefined)}
        onConfirm={() => {
          setQuestion('agreed')
          onSave()
        }}
      />
      <LeavingConfirmation isNeeded={hasChanges && !isDone && isFocused} description={t('cover_leave_description')} />
    </>
  )
})

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } })
