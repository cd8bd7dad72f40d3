import { injectViewId } from '@platform/react/injectViewId'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { ScrollView, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'

export interface DropDownOption {
  code: string
  text: string
  testId: string
}

interface DropDownModalProps {
  visibility: boolean
  containerStyle?: StyleProp<ViewStyle>
  title: string
  options: readonly DropDownOption[]
  selectedOptionCode: string
  onHideRequest: () => void
  onPressItem: (option: DropDownOption) => void
}

/** Bottom sheet with the options of a dropdown, one of which is selected. */
export function DropDownModal({
  visibility,
  containerStyle,
  title,
  options,
  selectedOptionCode,
  onHideRequest,
  onPressItem
}: DropDownModalProps) {
  const { height } = useWindowDimensions()
  const selectOption = (code?: string) => {
    const option = options.find(each => each.code === code)
    if (option) onPressItem(option)
  }
  return (
    <BottomModalView
      title={title}
      isVisible={visibility}
      scrollable={false}
      onClosePress={onHideRequest}
      onDismiss={onHideRequest}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={[{ height: 0.2 * height, flexGrow: 0 }, containerStyle]}
      >
        <RadioGroup value={selectedOptionCode} onValueChange={selectOption}>
          {options.map(({ code, text, testId }) => (
            <RadioGroup.Radio key={code} {...injectViewId(testId)} value={code}>
              <RadioGroup.Radio.Label>{text}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </ScrollView>
    </BottomModalView>
  )
}
