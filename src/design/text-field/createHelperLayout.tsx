import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { helpTextColor } from './colorRules'
import type { FieldBase } from './createFieldBase'

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spacing('x2')
  })
)

export function createHelperLayout({ useVimble, useTextField, Text }: FieldBase) {
  const TextFieldHelperLayout = ({ style, ...rest }: ViewProps) => <View {...rest} style={[row(useVimble()), style]} />
  TextFieldHelperLayout.displayName = 'TextField.HelperLayout'

  const TextFieldHelperLayoutHelpText = ({ style, ...rest }: TextProps) => {
    const field = useTextField()
    return (
      <Text
        typography="caption/xs"
        color={helpTextColor(field)}
        nativeID={field.helpID}
        {...rest}
        style={[styles.helpText, style]}
      />
    )
  }
  TextFieldHelperLayoutHelpText.displayName = 'TextField.HelperLayout.HelpText'

  const TextFieldHelperLayoutCounter = (props: TextProps) => {
    const field = useTextField()
    return (
      <Text typography="caption/xs" color={helpTextColor(field)} {...props}>
        {`${field.currentLength ?? 0}/${field.maxLength ?? 0}`}
      </Text>
    )
  }
  TextFieldHelperLayoutCounter.displayName = 'TextField.HelperLayout.Counter'

  return withStaticProperties(TextFieldHelperLayout, {
    HelpText: TextFieldHelperLayoutHelpText,
    Counter: TextFieldHelperLayoutCounter
  })
}

const styles = StyleSheet.create({ helpText: { flexShrink: 1 } })
