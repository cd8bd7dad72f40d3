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
  /** It takes the place of the whole cover. The agent is asked before a slideshow goes. */
  isNewCover?: boolean
  /** In place of "Save". */
  saveButtonTitle?: string
  /** The agent is asked before these get lost. */
  hasChanges?: boolean
  /** The cover is saved or deleted: back to the profile. */
  isDone: boolean
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The frame of the screens that show a cover before buyers see it. */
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
  // Once a cover that was chosen from here is saved, nothing is to hold the agent on this screen.
  const isFocused = useIsFocused()
  const restoreCover = useSetAtom(restoreCoverAtom)
  const { showError } = useToast()
  const tellOfFailure = useEffectEvent(() =>
    showError({ title: t('cover_not_restored'), message: t('cover_not_restored_message') })
  )
  useEffect(() => () => restoreCover(tellOfFailure), [restoreCover])

  const store = useStore()
  // After a failed save, the profile may have the old slides and some of the new cover.
  const [slides] = useState(() => (isNewCover ? (store.get(carouselMediaAtom)?.length ?? 0) : 0))
  const [question, setQuestion] = useState<'open' | 'agreed'>()
  const save = () => {
    if (slides > 1 && question !== 'agreed') setQuestion('open')
    else onSave()
  }

  // By then nothing holds the agent here any more.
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
