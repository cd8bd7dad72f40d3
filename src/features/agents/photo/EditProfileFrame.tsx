import { DrawingBoard } from '@platform/photos/drawRoundPhoto'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../navigation/useAgentsNavigation'
import { FrameType } from '../person/FrameType'
import { ProfilePhoto } from '../person/ProfilePhoto'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useFrameSaveFlow } from './useFrameSaveFlow'

/** Screen for selecting the frame of the agent's photo. */
export function EditProfileFrame() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const { uri } = useScreenParams(Screen.EditProfileFrame)
  const { frameType, setFrameType, handleApply } = useFrameSaveFlow({
    imageUri: uri,
    onComplete: () => {
      if (navigation.isFocused()) navigation.popTo(Screen.AgentProfile)
    }
  })
  return (
    <View style={styles.fill}>
      <DrawingBoard />
      <EditScreenWrapper
        theme="dark"
        header={{ title: t('edit_profile_frame_title'), titlePosition: 'left' }}
        footer={[{ title: t('apply'), testID: 'apply-frame-button', onPress: handleApply }]}
        style={[styles.content, { gap: spacing('x4') }]}
      >
        <View style={styles.preview}>
          <ProfilePhoto isXxl testID="edit-profile-frame-preview" src={uri} alt="" frameType={frameType} />
        </View>
        <View
          role="radiogroup"
          aria-label={t('edit_profile_frame_title')}
          style={[styles.options, { gap: spacing('x4') }]}
        >
          {Object.values(FrameType).map(each => {
            const title = t(`edit_profile_frame_${each}_frame_title`)
            return (
              <ProfilePhoto
                key={each}
                testID={`edit-profile-frame-option-${each}`}
                size="lg"
                src={uri}
                alt={title}
                frameType={each}
                isSelected={each === frameType}
                onClick={() => setFrameType(each)}
              >
                <Text typography="caption/s" color="text/active/tertiary">
                  {title}
                </Text>
              </ProfilePhoto>
            )
          })}
        </View>
      </EditScreenWrapper>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  preview: { flexGrow: 1, justifyContent: 'center' },
  options: { flexDirection: 'row', justifyContent: 'center' }
})
