import { withCloseGuard } from '@vimble/front/closeGuard'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Cancel } from '../icons/Cancel'
import { Touchable } from '../press/Touchable'

interface TipBubbleProps {
  text: string
  /** View ID of the close button. */
  closeId: string
  onClose: () => void
  style?: StyleProp<ViewStyle>
}

/** Tooltip that stays until the agent closes it. */
export function TipBubble({ text, closeId, onClose, style }: TipBubbleProps) {
  const { spacing, color } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <Surface
      backgroundColor="fill/active/tertiary"
      borderRadius="medium"
      style={[styles.bubble, { padding: spacing('x3'), columnGap: spacing('x2') }, style]}
    >
      <Text typography="label/xs" color="text/active/tertiary" style={styles.text}>
        {text}
      </Text>
      <Touchable
        id={closeId}
        accessibilityLabel={formatMessage({ id: 'common.close' })}
        hitSlop={12}
        onPress={withCloseGuard(onClose)}
      >
        <Cancel fill={color('icon/active/tertiary')} />
      </Touchable>
    </Surface>
  )
}

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: 300 },
  text: { flexShrink: 1 }
})
