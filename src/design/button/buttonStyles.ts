import { StyleSheet } from 'react-native'

const square = (side: number) => ({ width: side, height: side })

export const buttonStyles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  busy: { pointerEvents: 'none' },
  // Keeps the icon above the blur of a translucent button.
  icon: { zIndex: 1 },
  // Wraps a long label next to an icon. Otherwise, phones push it out of the button.
  text: { flexShrink: 1 },
  label: { display: 'flex', alignItems: 'center', textAlign: 'center' },
  iconButton: square(40),
  smallIconButton: square(32),
  roundButton: square(48),
  smallRoundButton: square(40)
})
