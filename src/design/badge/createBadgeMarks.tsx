import { StyleSheet, type TextStyle, View, type ViewProps } from 'react-native'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { RadiusToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { BadgeBase } from './createBadgeBase'

export interface BadgeCountProps extends Omit<TextProps, 'children'> {
  count: number
}

const fill = themedStyle(({ color, borderRadius }: Vimble, corners: RadiusToken) => ({
  backgroundColor: color('fill/active/primary'),
  borderRadius: borderRadius(corners)
}))

/** Creates the badges without a label: a count and a dot. */
export function createBadgeMarks({ useVimble, useCorners, Text, defaultTestID }: BadgeBase) {
  const BadgeCount = ({ count, style, testID = defaultTestID, ...rest }: BadgeCountProps) => (
    <Text
      typography="caption/s"
      color="text/static/primary"
      {...rest}
      testID={testID}
      style={[styles.count, fill(useVimble(), useCorners()), style]}
    >
      {count > 99 ? '99+' : String(count)}
    </Text>
  )

  const BadgeDot = ({ style, testID = defaultTestID, ...rest }: ViewProps) => (
    <View {...rest} testID={testID} style={[styles.dot, fill(useVimble(), useCorners()), style]} />
  )

  return { BadgeCount, BadgeDot }
}

const count: TextStyle = {
  display: 'flex',
  textAlign: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  paddingHorizontal: 4,
  minWidth: 16
}
const styles = StyleSheet.create({ count, dot: { width: 8, height: 8 } })
