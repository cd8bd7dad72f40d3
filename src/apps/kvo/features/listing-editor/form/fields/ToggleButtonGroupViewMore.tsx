import { useImperativeHandle, useState } from 'react'
import { Keyboard } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { FieldLayout } from '../../../../kit/layout/FieldLayout'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { FieldProps } from '../FieldProps'
import { ToggleButtonGroup } from './ToggleButtonGroup'

/** Answers that would fill the screen: they are folded away at first. */
export function ToggleButtonGroupViewMore({ showTitle = false, withBottomMargin = true, ref, ...props }: FieldProps) {
  const { field, errorFieldID } = props
  const { formatMessage } = useLocalize()
  const { toggleButtonGroup: look } = useTheme()
  const [isUnfolded, setUnfolded] = useState(false)
  useImperativeHandle(ref, () => ({ focus: Keyboard.dismiss }))
  return (
    <FieldLayout title={showTitle ? field.label : ''} withBottomMargin={withBottomMargin}>
      {isUnfolded && (
        <ToggleButtonGroup
          {...props}
          errorFieldID={errorFieldID}
          field={{ ...field, label: '' }}
          withBottomMargin={false}
        />
      )}
      <Touchable aria-expanded={isUnfolded} hitSlop={12} style={look.fold} onPress={() => setUnfolded(!isUnfolded)}>
        <Text type={Text.types.BodyBold2} style={look.activeTitle}>
          {formatMessage({ id: isUnfolded ? 'edit_listings.view_less' : 'edit_listings.view_more' })}
        </Text>
      </Touchable>
    </FieldLayout>
  )
}
