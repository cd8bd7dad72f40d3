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
  const { checkboxField: styles } = useTheme()
  const isChecked = Boolean(value)
  return (
    <FieldFrame fieldProps={props} infoText="">
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        accessibilityLabel={field.label}
        id={id}
        hitSlop={8}
        style={styles.row}
        onPress={() => onValueChange(!isChecked)}
      >
        <CheckMark type={CheckboxType.Square} isChecked={isChecked} />
        <View style={styles.texts}>
          <Text type={Text.types.BodyRegular1} style={styles.title}>
            {field.label}
          </Text>
          {[infoText, field.infoText].map(text =>
            text ? (
              <Text key={text} type={Text.types.BodyRegular3} style={styles.hint}>
                {text}
              </Text>
            ) : null
          )}
        </View>
      </Touchable>
    </FieldFrame>
  )
}
