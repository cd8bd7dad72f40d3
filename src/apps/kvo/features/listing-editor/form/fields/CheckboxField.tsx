import { View } from 'react-native'
import { CheckboxType } from '../../../../kit/choice/CheckboxType'
import { CheckMark } from '../../../../kit/choice/CheckMark'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'

export function CheckboxField(props: FieldProps) {
  const { id, field, value, infoText, onValueChange } = props
  const { checkboxField: look } = useTheme()
  const isChecked = Boolean(value)
  return (
    <FieldFrame of={props} infoText="">
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        accessibilityLabel={field.label}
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
    </FieldFrame>
  )
}
