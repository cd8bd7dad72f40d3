import { toggleKeys } from '@vimble/selection/controlKeys'
import { useImperativeHandle } from 'react'
import { Keyboard, View } from 'react-native'
import { CheckboxType } from '../../../../kit/choice/CheckboxType'
import { CheckMark } from '../../../../kit/choice/CheckMark'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { FieldProps } from '../FieldProps'

/** Yes or no. */
export function CheckboxField({
  id,
  errorFieldID,
  field,
  value,
  error,
  infoText,
  showTitle = false,
  withBottomMargin = true,
  onValueChange,
  ref
}: FieldProps) {
  const { checkboxField: look } = useTheme()
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
  const isChecked = Boolean(value)
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        accessibilityLabel={field.label}
        {...toggleKeys}
        id={id}
        hitSlop={8}
        style={look.row}
        onPress={() => onValueChange(!isChecked)}
      >
        <CheckMark type={CheckboxType.Square} isChecked={isChecked} />
        <View style={look.texts}>
          <Text type={Text.types.BodyRegular1} style={look.title}>
            {field.label}
          </Text>
          {[infoText, field.infoText].map(text =>
            text ? (
              <Text key={text} type={Text.types.BodyRegular3} style={look.hint}>
                {text}
              </Text>
            ) : null
          )}
        </View>
      </Touchable>
    </FieldLayout>
  )
}
