import { StyleSheet } from 'react-native'

const square = (side: number) => ({ width: side, height: side })

export const buttonStyles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  busy: { pointerEvents: 'none' },
  // Above the blur of a translucent button.
  icon: { zIndex: 1 },
  // Beside an icon a long text wraps; phones would push it out of the button.
  text: { flexShrink: 1 },
  label: { display: 'flex', alignItems: 'center', textAlign: 'center' },
  iconButton: square(40),
  smallIconButton: square(32),
  roundButton: square(48),
  smallRoundButton: square(40)
})
