import { useNavigation } from '@react-navigation/native'
import { useImperativeHandle } from 'react'
import { TEXT_ENTRY } from '../../../../base/constants/screenNames'
import { decodingHtmlEntities } from '../../../../base/formats/decodingHtmlEntities'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { useTheme } from '../../../../kit/theme'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import type { FieldProps } from '../FieldProps'
import { OpeningInput } from './OpeningInput'

/** A longer text, which is written on a screen of its own. */
export function Multiline({
  id,
  errorFieldID,
  field,
  attributes,
  value,
  error,
  infoText,
  isEditable,
  showTitle = false,
  withBottomMargin = true,
  inputContainerStyle,
  onValueChange,
  onStartEditing,
  onBlur,
  ref
}: FieldProps) {
  const navigation = useNavigation<ScreenNavigation>()
  const { multilineField: look } = useTheme()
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
      onOkPress: (written, screen) => {
        onValueChange(written)
        screen.goBack()
        onBlur?.()
      }
    })
  useImperativeHandle(ref, () => ({ focus: open }))
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      rightInfoFieldID={`${id}-right-info-text`}
      title={showTitle ? field.label : ''}
      infoText={field.infoText || infoText || ''}
      rightInfoText={limit ? `${text.length}/${limit}` : ''}
      error={error}
      withBottomMargin={withBottomMargin}
    >
      <OpeningInput
        id={id}
        label={field.label}
        text={text}
        error={error}
        multiline
        disabled={!isEditable}
        inputStyle={limit && limit > 100 ? look.tallInput : look.input}
        inputContainerStyle={inputContainerStyle}
        onPress={open}
      />
    </FieldLayout>
  )
}
