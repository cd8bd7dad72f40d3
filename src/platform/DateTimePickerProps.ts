import type { ComponentType } from 'react'
import type { StyleProp, TextStyle } from 'react-native'

export type DateTimeMode = 'date' | 'time' | 'datetime'

export interface PickerButtonProps {
  onPress: () => void
  isDarkModeEnabled: boolean
}

export interface DateTimePickerProps {
  isVisible: boolean
  /** Says what is chosen, also to screen readers. */
  title: string
  titleStyle?: StyleProp<TextStyle>
  /** What the agent does not choose, the day or the time, stays as it is in `date`. */
  mode?: DateTimeMode
  /** What is chosen at first. Now, if it is left out. */
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  onConfirm: (date: Date) => void
  onCancel: () => void
  /** Android's own dialog follows the phone and has buttons of its own. */
  isDarkModeEnabled?: boolean
  CancelButton: ComponentType<PickerButtonProps>
  ConfirmButton: ComponentType<PickerButtonProps>
  testID?: string
}
