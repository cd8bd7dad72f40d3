import { cloneElement, type ReactElement, useLayoutEffect } from 'react'
import { Platform, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { textOf } from '../badge/formatLabel'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { FieldBase } from './createFieldBase'
import { ICON_SIZE } from './iconSize'

export interface FieldIconProps extends GlyphProps {
  children: ReactElement
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', alignItems: 'center', gap: spacing('x1') })
)

export function createTitleLayout({ useVimble, useSurroundingField, Text }: FieldBase) {
  const TextFieldTitleLayout = ({ style, ...rest }: ViewProps) => <View {...rest} style={[row(useVimble()), style]} />
  TextFieldTitleLayout.displayName = 'TextField.TitleLayout'

  const TextFieldTitleLayoutTitle = ({ style, ...rest }: TextProps) => {
    const { titleID, setTitle } = useSurroundingField() ?? {}
    const title = Platform.OS === 'web' ? undefined : textOf(rest.children)
    useLayoutEffect(() => setTitle?.(title), [setTitle, title])
    return <Text typography="label/s" nativeID={titleID} {...rest} style={[styles.text, style]} />
  }
  TextFieldTitleLayoutTitle.displayName = 'TextField.TitleLayout.Title'

  const TextFieldTitleLayoutSubtitle = ({ style, ...rest }: TextProps) => (
    <Text typography="label/xs" {...rest} style={[styles.text, style]} />
  )
  TextFieldTitleLayoutSubtitle.displayName = 'TextField.TitleLayout.Subtitle'

  const TextFieldTitleLayoutIcon = ({ children, ...rest }: FieldIconProps) => {
    const fill = useVimble().color('icon/active/primary')
    return cloneElement(requireIcon(children), { width: ICON_SIZE, height: ICON_SIZE, fill, ...rest })
  }
  TextFieldTitleLayoutIcon.displayName = 'TextField.TitleLayout.Icon'

  return withStaticProperties(TextFieldTitleLayout, {
    Title: TextFieldTitleLayoutTitle,
    Subtitle: TextFieldTitleLayoutSubtitle,
    Icon: TextFieldTitleLayoutIcon
  })
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } })
