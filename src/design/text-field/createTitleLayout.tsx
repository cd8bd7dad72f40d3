import { cloneElement, type ReactElement } from 'react'
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { requireIcon } from '../button/requireIcon'
import type { GlyphProps } from '../icon/Glyph'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import type { FieldBase } from './createFieldBase'
import { ICON_SIZE } from './iconSize'

export interface FieldIconProps extends GlyphProps {
  /** One icon. */
  children: ReactElement
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', alignItems: 'center', gap: spacing('x1') })
)

export function createTitleLayout({ useVimble, useSurroundingField, Text }: FieldBase) {
  const TitleLayout = ({ style, ...rest }: ViewProps) => <View {...rest} style={[row(useVimble()), style]} />
  TitleLayout.displayName = 'TextField.TitleLayout'

  const Title = ({ style, ...rest }: TextProps) => (
    <Text typography="label/s" nativeID={useSurroundingField()?.titleID} {...rest} style={[styles.text, style]} />
  )
  Title.displayName = 'TextField.TitleLayout.Title'

  const Subtitle = ({ style, ...rest }: TextProps) => (
    <Text typography="label/xs" {...rest} style={[styles.text, style]} />
  )
  Subtitle.displayName = 'TextField.TitleLayout.Subtitle'

  const Icon = ({ children, ...rest }: FieldIconProps) => {
    const fill = useVimble().color('icon/active/primary')
    return cloneElement(requireIcon(children), { width: ICON_SIZE, height: ICON_SIZE, fill, ...rest })
  }
  Icon.displayName = 'TextField.TitleLayout.Icon'

  return withStaticProperties(TitleLayout, { Title, Subtitle, Icon })
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } })
