import { cloneElement } from 'react'
import { Pressable, type PressableProps, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { BadgeCountProps } from '../badge/createBadgeMarks'
import { requireIcon } from '../icon/requireIcon'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { iconColor, textBackgroundColor, textTextColor } from './colorRules'
import type { FieldBase } from './createFieldBase'
import type { FieldIconProps } from './createTitleLayout'
import { ICON_SIZE } from './iconSize'

const BADGE_SIZE = 16

export interface InputIconProps extends FieldIconProps, Pick<PressableProps, 'onPress' | 'aria-label'> {}

const chip = themedStyle(
  ({ spacing, borderRadius, color }: Vimble, background: ColorToken): TextStyle => ({
    overflow: 'hidden',
    borderRadius: borderRadius('small'),
    backgroundColor: color(background),
    paddingVertical: spacing('x1'),
    paddingHorizontal: spacing('x2'),
    marginVertical: spacing('x3')
  })
)
const icon = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginVertical: spacing('x3') }))
// Makes the touch target as high as the row.
const iconTarget = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x2'),
    marginHorizontal: -spacing('x2')
  })
)

// With more than one digit, the badge gets wider.
const badge = themedStyle(
  ({ color }: Vimble, background: ColorToken | undefined, isWide: boolean): TextStyle => ({
    width: isWide ? undefined : BADGE_SIZE,
    height: BADGE_SIZE,
    backgroundColor: color(background)
  })
)

/** Creates the prefix and suffix of an input, such as icons and badges. */
export function createInputParts({ useVimble, useTextField, Text, BadgeCount }: FieldBase) {
  const TextFieldInputLayoutText = ({ style, ...rest }: TextProps) => {
    const field = useTextField()
    return (
      <Text
        typography="caption/xs"
        color={textTextColor(field)}
        {...rest}
        style={[chip(useVimble(), textBackgroundColor(field)), style]}
      />
    )
  }
  TextFieldInputLayoutText.displayName = 'TextField.InputLayout.Text'

  const TextFieldInputLayoutBadge = (props: BadgeCountProps) => {
    const { disabled, error } = useTextField()
    const inactive = error === true ? 'text/error/primary' : 'fill/inactive/tertiary'
    const background = disabled === true ? inactive : undefined
    return (
      <View style={styles.badgeFrame}>
        <BadgeCount allowFontScaling={false} style={badge(useVimble(), background, props.count > 9)} {...props} />
      </View>
    )
  }
  TextFieldInputLayoutBadge.displayName = 'TextField.InputLayout.Badge'

  const TextFieldInputLayoutIcon = ({
    children,
    style,
    onPress,
    testID,
    'aria-label': label,
    ...rest
  }: InputIconProps) => {
    const vimble = useVimble()
    const fill = vimble.color(iconColor(useTextField()))
    const size = { width: ICON_SIZE, height: ICON_SIZE, fill }
    if (!onPress) return cloneElement(requireIcon(children), { ...size, testID, ...rest, style: [icon(vimble), style] })
    return (
      <Pressable role="button" aria-label={label} testID={testID} onPress={onPress} style={[iconTarget(vimble), style]}>
        {cloneElement(requireIcon(children), { ...size, ...rest })}
      </Pressable>
    )
  }
  TextFieldInputLayoutIcon.displayName = 'TextField.InputLayout.Icon'

  return { Text: TextFieldInputLayoutText, Badge: TextFieldInputLayoutBadge, Icon: TextFieldInputLayoutIcon }
}

const styles = StyleSheet.create({
  badgeFrame: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center', padding: 2 }
})
