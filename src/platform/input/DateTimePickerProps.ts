import type { ComponentType } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

export type DateTimeMode = 'date' | 'time' | 'datetime'

export interface PickerButtonProps {
  onPress: () => void
  isDarkModeEnabled: boolean
}

export interface DateTimePickerProps {
  isVisible: boolean
  /** Heading of the picker, also used as its accessibility label. */
  title: string
  titleStyle?: StyleProp<TextStyle>
  /** The `date` mode keeps the time of `date`, and the `time` mode keeps its day. */
  mode?: DateTimeMode
  /** Initial value. Defaults to now. */
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  onConfirm: (date: Date) => void
  onCancel: () => void
  /** Android ignores `isDarkModeEnabled`, `CancelButton` and `ConfirmButton`, since its native dialog has its own. */
  isDarkModeEnabled?: boolean
  CancelButton: ComponentType<PickerButtonProps>
  ConfirmButton: ComponentType<PickerButtonProps>
  testID?: string
}
