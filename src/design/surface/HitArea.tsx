import { Platform, type PressableProps, View } from 'react-native'

interface HitAreaProps {
  slop: PressableProps['hitSlop']
}

/** Replaces `hitSlop` in browsers: inside a pressable, it extends the touch target. */
export function HitArea({ slop }: HitAreaProps) {
  if (Platform.OS !== 'web' || !slop) return null
  const {
    top = 0,
    left = 0,
    bottom = 0,
    right = 0
  } = typeof slop === 'number' ? { top: slop, left: slop, bottom: slop, right: slop } : slop
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />
}
