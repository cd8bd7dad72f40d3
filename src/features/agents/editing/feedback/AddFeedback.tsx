import { useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../../navigation/useAgentsNavigation'
import { persistAgentFeedback } from '../../person/agentFeedback'
import { FeedbackType } from '../../person/FeedbackType'
import { agentIdAtom } from '../../state/hostAtoms'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { useProfileEvents } from '../../useProfileEvents'

const maxLength = 1000

/** Screen where the agent explains why they like the profile page, or why not. */
export function AddFeedback() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const report = useProfileEvents()
  const { showSuccess } = useToast()
  const { type } = useScreenParams(Screen.AddFeedback)
  const agentId = useAtomValue(agentIdAtom)
  const [comment, setComment] = useState('')

  const submit = () => {
    // The screen is already closing, and a second press would send the feedback twice.
    if (!navigation.isFocused()) return
    report('click_feedback_with_comment', {
      feedback_type: type === FeedbackType.Like ? 'thumb_up' : 'thumb_down',
      feedback_details: comment
    })
    persistAgentFeedback(agentId, type)
    showSuccess({ title: t('feedback_success_toast') })
    navigation.goBack()
  }
  return (
    <EditScreenWrapper
      header={{ title: t('feedback_title') }}
      isContentScrollable={false}
      footer={[{ title: t('submit'), testID: 'submit-feedback', disabled: comment === '', onPress: submit }]}
    >
      <TextField maxLength={maxLength} currentLength={comment.length}>
        <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>
          {t('feedback_field_label')}
        </TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            testID="feedback-input"
            multiline
            numberOfLines={4}
            maxLength={maxLength}
            returnKeyType="done"
            value={comment}
            onChangeText={setComment}
            style={styles.input}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout style={styles.end}>
          <TextField.HelperLayout.Counter />
        </TextField.HelperLayout>
      </TextField>
    </EditScreenWrapper>
  )
}

const styles = StyleSheet.create({ input: { minHeight: 108, maxHeight: 108 }, end: { justifyContent: 'flex-end' } })
