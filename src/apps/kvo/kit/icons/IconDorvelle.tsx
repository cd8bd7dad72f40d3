import { loadAsync, useFonts } from 'expo-font'
import { memo } from 'react'
import { type ColorValue, StyleSheet, Text, type TextProps } from 'react-native'
import { Icons } from './Icons'
import selection from './selection.json'

export type GlyphName = (typeof Icons)[keyof typeof Icons]

interface IconProps extends Omit<TextProps, 'children'> {
  name: GlyphName
  /** Counts where the style has no colour. */
  color?: ColorValue
}

const family = 'IconDorvelle'
const font = { [family]: require('./IconDorvelle.ttf') }
/** A browser that has lost its connection could not fetch it any more. */
export const loadIcons = () => loadAsync(font)

const characters = new Map(
  selection.icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)] as const)
)

function Glyph({ name, color, style, ...rest }: IconProps) {
  // Nothing waits for the font: until it is there, the glyph keeps its place unseen.
  const [isLoaded] = useFonts(font)
  // The character means nothing to those who hear the screen.
  const isUnnamed = !rest['aria-label'] && !rest.accessibilityLabel
  return (
    <Text
      allowFontScaling={false}
      aria-hidden={isUnnamed}
      {...rest}
      style={[styles.glyph, { color }, style, styles.font, !isLoaded && styles.unseen]}
    >
      {characters.get(name)}
    </Text>
  )
}

/** A single-colour symbol, sized and coloured like text. */
export const IconDorvelle = Object.assign(memo(Glyph), { icons: Icons })

const styles = StyleSheet.create({
  glyph: { fontSize: 24, includeFontPadding: false },
  // A style that glyphs share with the text beside them names another font.
  font: { fontFamily: family, fontWeight: 'normal' },
  unseen: { opacity: 0 }
})
