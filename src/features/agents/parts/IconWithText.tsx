import type { Glyph } from '@vimble/icon/Glyph'
import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

interface IconWithTextProps extends Omit<PressableProps, 'style' | 'children'> {
  icon: Glyph
  /** A text, or an element in its place. */
  value: ReactNode
  underline?: boolean
  /** Colour of the icons. */
  color?: ColorToken
  style?: StyleProp<TextStyle>
  isLocked?: boolean
}

/** Row with an icon and a fact. It can be pressed if it has a handler. */
export function IconWithText({
  icon,
  value,
  underline = false,
  color,
  style,
  isLocked = false,
  testID = 'about-icon-with-text',
  onPress,
  ...rest
}: IconWithTextProps) {
  const { spacing } = useVimble()
  const row = [styles.row, { gap: spacing('x3'), paddingEnd: spacing('x4') }]
  const content = (
    <>
      <Icon icon={icon} color={color} />
      <View style={styles.value}>
        {typeof value === 'string' ? (
          <Text testID="about-icon-text" typography="body/s" underline={underline} style={style}>
            {value}
          </Text>
        ) : (
          value
        )}
      </View>
      {isLocked && <Icon icon={LockPrivateFill} color={color} />}
    </>
  )
  if (!onPress) {
    return (
      <View testID={testID} style={row}>
        {content}
      </View>
    )
  }
  return (
    <Pressable role="button" {...rest} testID={testID} style={row} onPress={onPress}>
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  value: { flex: 1 }
})
