import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { timestampDateFormat } from '../../../base/dates/formats'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { Reply } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'
import { AgentPhoto } from '../AgentPhoto'

/** First lines of the agent's reply. */
export const ReplyView = observer(({ reply: { reply, replyDate } }: { reply: Reply }) => {
  const { profile } = useStore()
  const { colors } = useTheme()
  return (
    <View {...injectViewId('agent-profile-view')} style={[styles.reply, { backgroundColor: colors.sunken }]}>
      <AgentPhoto id="agent-profile-image" source={profile.profileData.photo?.[0]} size={32} />
      <View style={styles.words}>
        {replyDate ? (
          <Text id="agent-profile-reply-date" type={Text.types.Caption}>
            {timestampDateFormat(replyDate)}
          </Text>
        ) : null}
        <Text id="agent-profile-reply-text" type={Text.types.BodyRegular3} numberOfLines={2}>
          {reply}
        </Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  reply: { flexDirection: 'row', columnGap: 8, padding: 8, borderRadius: 8 },
  words: { flex: 1, rowGap: 2 }
})
