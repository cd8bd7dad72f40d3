/*
 * Builds the themed `Text` component around a hook that supplies the current theme. On each
 * render, the tokens and decoration flags become one style, `textFor` picks the component to
 * render, and the caller's props and style are applied last so that they win.
 */
import type { Ref } from 'react'
import type { Text as PlatformText, TextProps as PlatformTextProps, TextStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken, TypographyToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { systemWeight } from '../tokens/fontFace'
import { textFor } from './LiveText'
import { labelRole } from './labelRole'
import { oneLine } from './oneLine'

export interface TextProps extends PlatformTextProps {
  typography?: TypographyToken
  color?: ColorToken
  underline?: boolean
  strikethrough?: boolean
  ref?: Ref<PlatformText>
}

const textStyle = themedStyle(
  (vimble: Vimble, typography: TypographyToken, color: ColorToken, underline: boolean, strikethrough: boolean) => {
    // Both flags give "underline line-through". With neither, the empty result becomes undefined
    // below, so no decoration is set.
    const lines = [underline && 'underline', strikethrough && 'line-through'].filter(Boolean).join(' ')
    const textDecorationLine = (lines || undefined) as TextStyle['textDecorationLine']
    const type = vimble.typography(typography)
    // The order matters: keys from `systemWeight` replace those of the type style.
    return { ...type, ...systemWeight(type.fontFamily), color: vimble.color(color), textDecorationLine } as TextStyle
  }
)

/**
 * Call this once per hook, outside of rendering. Each call creates a new component type, and React
 * would remount the texts whenever the type changed.
 */
export function createText(useVimble: () => Vimble) {
  const Text = ({
    typography = 'body/m',
    color = 'text/active/primary',
    underline = false,
    strikethrough = false,
    style,
    ...rest
  }: TextProps) => {
    // `aria-live` is still in `rest`. Adding or removing it on a phone switches the component, so
    // the text is remounted and counts as initial again.
    const PlainText = textFor(rest)
    return (
      <PlainText
        {...labelRole(rest)}
        {...rest}
        style={[
          textStyle(useVimble(), typography, color, underline, strikethrough),
          rest.numberOfLines === 1 && oneLine,
          style
        ]}
      />
    )
  }
  Text.displayName = 'Text'
  return Text
}
