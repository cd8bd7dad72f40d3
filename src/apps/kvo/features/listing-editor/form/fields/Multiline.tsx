import { useNavigation } from '@react-navigation/native'
import { useImperativeHandle } from 'react'
import { TEXT_ENTRY } from '../../../../base/constants/screenNames'
import { decodingHtmlEntities } from '../../../../base/formats/decodingHtmlEntities'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { useTheme } from '../../../../kit/theme'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'
import { PressableInput } from './PressableInput'

/** Field for a longer text, which is edited on a separate screen. */
export function Multiline(props: FieldProps) {
  const { id, field, attributes, value, infoText, onValueChange, onStartEditing, onBlur, ref } = props
  const navigation = useNavigation<ScreenNavigation>()
  const { multilineField: styles } = useTheme()
  const limit = Number.parseInt(attributeOf(attributes, TypeOfAttributes.Counter) ?? '', 10) || undefined
  const stored = String(value ?? '')
  const text = decodingHtmlEntities(stored)
  const open = () =>
    navigation.navigate(TEXT_ENTRY, {
      onStartEditing,
      limit,
      value: stored,
      headerTitle: field.label,
      placeholder: field.placeHolderText,
      onOkPress: (newText, screen) => {
        onValueChange(newText)
        screen.goBack()
        onBlur?.()
      }
    })
  useImperativeHandle(ref, () => ({ focus: open }))
  return (
    <FieldFrame
      fieldProps={props}
      rightInfoFieldID={`${id}-right-info-text`}
      infoText={field.infoText || infoText}
      rightInfoText={limit ? `${text.length}/${limit}` : ''}
    >
      <PressableInput
        fieldProps={props}
        text={text}
        multiline
        inputStyle={limit && limit > 100 ? styles.tallInput : styles.input}
        onPress={open}
      />
    </FieldFrame>
  )
}
