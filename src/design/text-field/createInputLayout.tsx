import type { GestureResponderEvent, ViewStyle } from 'react-native'
import { webProps } from '../foundation/webProps'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'
import { joinStyles } from '../surface/joinStyles'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import { themedStyle } from '../theme/themedStyle'
import type { RadiusToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { backgroundColor, borderColor } from './colorRules'
import type { FieldBase } from './createFieldBase'
import { createInput } from './createInput'
import { createInputParts } from './createInputParts'

export interface InputLayoutProps extends Omit<PressableSurfaceProps, 'onPress'> {
  onPress?: (event?: GestureResponderEvent) => void
  /** Replaces `onPress`. A press then doesn't focus the input. */
  onPressExpanded?: () => void
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: spacing('x4'),
    gap: spacing('x1')
  })
)

const browserEvents = webProps({
  // A press next to the input must not take the focus from it.
  onMouseDown(event: MouseEvent) {
    const isInput = (element: Element | null) => element?.matches('input, textarea')
    const { activeElement } = document
    const row = event.currentTarget as HTMLElement
    if (isInput(activeElement) && row.contains(activeElement) && !isInput(event.target as Element))
      event.preventDefault()
  },
  // Enter and Space press a read-only input like a button.
  onKeyDownCapture(event: KeyboardEvent) {
    const input = event.target as HTMLInputElement
    if (!input.readOnly || (event.key !== 'Enter' && event.key !== ' ')) return
    event.preventDefault()
    input.click()
  }
})

/** Creates the bordered row of a field. With a `role` such as "button", keyboards can focus the row itself. */
export function createInputLayout(base: FieldBase) {
  const { useVimble, useTextField, Surface, themedCorners, centred } = base

  function TextFieldInputLayout({ role = 'group', onPress, onPressExpanded, style, ...rest }: InputLayoutProps) {
    const vimble = useVimble()
    const { input, focused, multiline, disabled: fieldDisabled = false, error } = useTextField()
    const disabled = rest.disabled ?? fieldDisabled

    let corner: RadiusToken = multiline ? 'medium' : 'full'
    if (themedCorners) corner = vimble.formsBorderRadius() === 'small-medium' ? 'small-medium' : 'medium'

    function press(event?: GestureResponderEvent) {
      if (onPressExpanded) return onPressExpanded()
      if (centred) onPress?.()
      input.current?.focus()
      if (!centred) onPress?.(event)
    }

    return (
      <Surface.Pressable
        role={role}
        accessible={role !== 'group'}
        tabIndex={role === 'group' ? -1 : undefined}
        backgroundColor={state => backgroundColor({ disabled: state.disabled, error })}
        borderColor={state => borderColor({ disabled: state.disabled, error, focused })}
        borderWidth={1}
        borderRadius={corner}
        foregroundColor={DefaultSurfaceForeground}
        {...browserEvents}
        {...rest}
        disabled={disabled}
        onPress={press}
        style={joinStyles(row(vimble), style)}
      />
    )
  }
  TextFieldInputLayout.displayName = 'TextField.InputLayout'

  return withStaticProperties(TextFieldInputLayout, { Input: createInput(base), ...createInputParts(base) })
}
