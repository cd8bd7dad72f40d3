import { StyleSheet, type ViewStyle } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { Foundation } from '../foundation/createFoundation'
import { webProps } from '../foundation/webProps'
import { CrossedSmallDeleteRemoveOutline } from '../icons/CrossedSmallDeleteRemoveOutline'
import { SearchMagnifyingGlassOutline } from '../icons/SearchMagnifyingGlassOutline'
import { DefaultSurfaceForeground } from '../surface/DefaultSurfaceForeground'
import { joinStyles } from '../surface/joinStyles'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import type { InputLayoutProps } from '../text-field/createInputLayout'
import type { TextFieldFamily, TextFieldProps } from '../text-field/createTextField'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'

interface Differences {
  /** Spaces the clear button like the other parts of the row, instead of placing it at the very end. */
  looseClearButton?: boolean
}

const row = themedStyle(({ spacing }: Vimble): ViewStyle => ({ paddingEnd: 0, gap: spacing('x2') }))
// Enlarges the touch target without moving the icon.
const end = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    paddingStart: spacing('x2'),
    marginStart: -spacing('x2'),
    paddingEnd: spacing('x4')
  })
)

const hitSlop = 8
const styles = StyleSheet.create({
  // Replaces `hitSlop`, which browsers don't support.
  loose: { ...webProps({ paddingHorizontal: hitSlop, marginHorizontal: -hitSlop }) }
})

/** Creates a text field with a magnifying glass. While it has text, it also has a clear button. */
export function createSearchField(
  { useVimble, Surface }: Foundation,
  { TextField, useTextField }: TextFieldFamily,
  { looseClearButton = false }: Differences = {}
) {
  const { Icon, Input } = TextField.InputLayout

  const Root = (props: TextFieldProps) => <TextField {...props} />

  function SearchFieldInputLayout({ children, ...rest }: InputLayoutProps) {
    const vimble = useVimble()
    const searchIcon = (
      <Icon>
        <SearchMagnifyingGlassOutline />
      </Icon>
    )
    return (
      <TextField.InputLayout elevation="soft/down/small" style={looseClearButton ? undefined : row(vimble)} {...rest}>
        {state => (
          <>
            {searchIcon}
            {typeof children === 'function' ? children(state) : children}
          </>
        )}
      </TextField.InputLayout>
    )
  }

  function SearchFieldClearButton({ disabled, style, ...rest }: PressableSurfaceProps) {
    const vimble = useVimble()
    const field = useTextField()
    if (!field.currentLength) return null
    const place = looseClearButton
      ? { hitSlop, style: joinStyles(styles.loose, style) }
      : {
          borderTopEndRadius: 'full' as const,
          borderBottomEndRadius: 'full' as const,
          style: joinStyles(end(vimble), style)
        }
    return (
      <Surface.Pressable
        aria-label={a11yLabel('clearSearch')}
        foregroundColor={DefaultSurfaceForeground}
        {...place}
        {...rest}
        disabled={disabled ?? field.disabled}
      >
        <Icon>
          <CrossedSmallDeleteRemoveOutline />
        </Icon>
      </Surface.Pressable>
    )
  }

  SearchFieldInputLayout.displayName = 'SearchField.InputLayout'
  Input.displayName = 'SearchField.InputLayout.Input'
  SearchFieldClearButton.displayName = 'SearchField.InputLayout.ClearButton'

  return withStaticProperties(Root, {
    InputLayout: withStaticProperties(SearchFieldInputLayout, { Input, ClearButton: SearchFieldClearButton }),
    displayName: 'SearchField'
  })
}
