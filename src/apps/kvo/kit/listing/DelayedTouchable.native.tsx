/*
 * Without `waitFor`, a plain `Touchable` is enough. With it, a gesture-handler `Pressable` holds
 * back its press until that gesture has failed, and applies `activeOpacity` through its own style
 * function while pressed.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { Pressable } from 'react-native-gesture-handler'
import { Touchable } from '../press/Touchable'
import type { DelayedTouchableProps } from './DelayedTouchableProps'

export function DelayedTouchable({ id, waitFor, style, activeOpacity = 0.6, ...rest }: DelayedTouchableProps) {
  if (!waitFor) return <Touchable id={id} style={style} activeOpacity={activeOpacity} {...rest} />
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      {...injectViewId(id)}
      requireExternalGestureToFail={waitFor}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  )
}
