import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../base/contexts/useLocalize'

interface VimbleHeaderProps {
  title?: string
  onBack?: () => void
  rightActions?: ReactNode
  variant?: 'back' | 'close'
}

const bar = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') })
)
const titleStyle = themedStyle(({ spacing }: Vimble): TextStyle => ({ flex: 1, marginLeft: spacing('x4') }))

/** Screen header with a back or close button. */
export function VimbleHeader({ title, onBack, rightActions, variant = 'back' }: VimbleHeaderProps) {
  const vimble = useVimble()
  const { formatMessage } = useLocalize()
  const isBack = variant === 'back'
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      style={[bar(vimble), styles.bar]}
    >
      <View style={styles.left}>
        <RoundButton
          testID="back-button"
          aria-label={formatMessage({ id: isBack ? 'common.back' : 'common.close' })}
          onPress={onBack}
          style={styles.button}
        >
          {isBack ? <ArrowLeftOutline /> : <CrossedLargeCloseOutline />}
        </RoundButton>
        <Text typography="label/l" numberOfLines={1} style={titleStyle(vimble)}>
          {title}
        </Text>
      </View>
      {rightActions ? <View style={styles.actions}>{rightActions}</View> : null}
    </Surface>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.08)'
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  button: { width: 40, height: 40, borderRadius: 20 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 12 }
})
