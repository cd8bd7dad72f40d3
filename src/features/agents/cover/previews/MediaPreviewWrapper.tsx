import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useSetAtom } from 'jotai'
import { memo, type ReactNode, useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { LeavingConfirmation } from '../../parts/LeavingConfirmation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { restoreCoverAtom } from '../saving/coverAtoms'

interface MediaPreviewWrapperProps {
  title: string
  onSave: () => void
  isSaveDisabled: boolean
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

  // By then nothing holds the agent here any more.
  useEffect(() => {
    if (isDone && navigation.isFocused()) navigation.popTo(Screen.AgentProfile)
  }, [isDone, navigation])
  return (
    <>
      <EditScreenWrapper
        theme="dark"
        isContentScrollable={false}
        header={{ title, titlePosition: 'left' }}
        footer={[
          {
            title: saveButtonTitle ?? t('save'),
            testID: 'save-cover-button',
            disabled: isSaveDisabled || isDone,
            onPress: onSave
          }
        ]}
        style={contentStyle}
      >
        {children}
      </EditScreenWrapper>
      <LeavingConfirmation isNeeded={hasChanges && !isDone && isFocused} description={t('cover_leave_description')} />
    </>
  )
})
