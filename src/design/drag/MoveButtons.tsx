import { Platform, Pressable } from 'react-native'
import { webProps } from '../foundation/webProps'
import type { Moves } from './movesContext'
import { visuallyHidden } from './visuallyHidden'

/** Invisible buttons for screen readers in browsers, which don't support accessibility actions. Tab skips them. */
export function MoveButtons({ label, earlier, later, move }: Moves) {
  if (Platform.OS !== 'web') return null
  const button = (name: string, step: 1 | -1) => (
    <Pressable
      role="button"
      aria-label={`${name}: ${label}`}
      onPress={() => move(step)}
      style={visuallyHidden}
      {...webProps({ tabIndex: -1 })}
    />
  )
  return (
    <>
      {button(earlier, -1)}
      {button(later, 1)}
    </>
  )
}
