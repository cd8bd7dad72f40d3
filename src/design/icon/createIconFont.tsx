import { loadAsync, useFonts } from 'expo-font'
import { type ColorValue, StyleSheet, Text, type TextProps } from 'react-native'

export interface FontGlyphProps<Name extends string> extends Omit<TextProps, 'children'> {
  name: Name
  /** Colour of the icon, unless `style` has one. */
  color?: ColorValue
}

/** Metadata that the font builder writes next to a font. */
interface Description {
  icons: { properties: { name: string; code: number } }[]
  preferences: { fontPref: { metadata: { fontFamily: string } } }
}

/** Creates single-colour icons that are sized and coloured like text. Names that the font lacks are shown as text. */
export function createIconFont<Name extends string>(file: number, { icons, preferences }: Description) {
  const { fontFamily } = preferences.fontPref.metadata
  const font = { [fontFamily]: file }
  const characters = new Map(icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)]))
  const styles = StyleSheet.create({
    glyph: { fontSize: 24, includeFontPadding: false },
    // Apply this style last, because callers may pass a text style with another font.
    font: { fontFamily, fontWeight: 'normal' },
    unseen: { opacity: 0 }
  })

  function Glyph({ name, color, style, ...rest }: FontGlyphProps<Name>) {
    // Don't wait for the font: until it has loaded, the icon is invisible but keeps its space.
    const [isLoaded] = useFonts(font)
    // Without a label, the icon is hidden from screen readers, which would read out a meaningless character.
    const isUnnamed = !rest['aria-label'] && !rest.accessibilityLabel
    return (
      <Text
        allowFontScaling={false}
        aria-hidden={isUnnamed}
        {...rest}
        style={[styles.glyph, { color }, style, styles.font, !isLoaded && styles.unseen]}
      >
        {characters.get(name) ?? name}
      </Text>
    )
  }
  /** `load` preloads the font, because a browser that has gone offline can't load it later. */
  return { Glyph, load: () => loadAsync(font) }
}
