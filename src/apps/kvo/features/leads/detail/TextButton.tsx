import { Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Touchable } from '../../../kit/press/Touchable'

interface TextButtonProps {
  id?: string
  text: string
  /** Icon before the text. */
  icon?: ReactNode
  onPress: () => void
}

/** Button that looks like a link. */
export const TextButton = ({ id, text, icon, onPress }: TextButtonProps) => (
  <Touchable id={id} hitSlop={10} style={[styles.button, { gap: useVimble().spacing('x2') }]} onPress={onPress}>
    {icon}
    <Text typography="label/s" underline>
      {text}
    </Text>
  </Touchable>
)

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' } })
