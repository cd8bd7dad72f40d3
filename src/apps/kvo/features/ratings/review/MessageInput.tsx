import { StyleSheet, View } from 'react-native'
import { Input } from '../../../kit/input/Input'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

const MAX_LENGTH = 200

interface MessageInputProps {
  value?: string
  onChangeText: (text: string) => void
  label: string
  guidanceText: string
  editable?: boolean
}

export function MessageInput({ value = '', onChangeText, label, guidanceText, editable = true }: MessageInputProps) {
  const { agentRatingReviewMessageInput: themeStyles } = useTheme()
  return (
    <View style={styles.field}>
      <Text id="agent-rating-review-reply-title">{guidanceText}</Text>
      <Input
        id="agent-rating-review-reply-input"
        label={label}
        multiline
        submitBehavior="blurAndSubmit"
        allowFontScaling
        maxLength={MAX_LENGTH}
        editable={editable}
        value={value}
        style={themeStyles.input}
        onChangeText={text => onChangeText(text.slice(0, MAX_LENGTH))}
      />
      <Text type={Text.types.Caption} style={[themeStyles.counter, styles.counter]}>
        {`${value.length}/${MAX_LENGTH}`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ field: { rowGap: 12 }, counter: { alignSelf: 'flex-end' } })
