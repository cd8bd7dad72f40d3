import { injectViewId } from '@platform/injectViewId'
import { useImperativeHandle } from 'react'
import { Keyboard, View } from 'react-native'
import { NOOP } from '../../../../base/constants/common'
import { ToggleButton } from '../../../../kit/choice/ToggleButton'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { useTheme } from '../../../../kit/theme'
import type { Option } from '../../rules/options/ReferenceData'
import type { FieldProps } from '../FieldProps'

const codeOf = (entry: Partial<Option> | string) => (typeof entry === 'string' ? entry : (entry.code ?? ''))

/** Any number of answers. */
export function ToggleButtonGroup({
  id,
  errorFieldID,
  field,
  data,
  value,
  error,
  infoText,
  isEditable,
  showTitle = true,
  withBottomMargin = true,
  onValueChange,
  ref
}: FieldProps) {
  const { toggleButtonGroup: look } = useTheme()
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
  const selectedCodes = ((value || []) as (Partial<Option> | string)[]).map(codeOf)
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : ''}
      infoText={infoText ?? field.infoText}
      error={error}
      errorStyle={look.error}
      withBottomMargin={withBottomMargin}
    >
      <View {...injectViewId(id)} role="group" aria-label={field.label} style={[look.container, look.chips]}>
        {[data ?? []].flat().map(option => (
          <ToggleButton
            key={option.code}
            data={option}
            isSelected={selectedCodes.includes(option.code)}
            selectedCodes={selectedCodes}
            onPress={isEditable ? onValueChange : NOOP}
          />
        ))}
      </View>
    </FieldLayout>
  )
}
