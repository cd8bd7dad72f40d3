import { loadAsync, useFonts } from 'expo-font'
import { type ColorValue, StyleSheet, Text, type TextProps } from 'react-native'

export interface FontGlyphProps<Name extends string> extends Omit<TextProps, 'children'> {
  name: Name
  /** Counts where the style has no colour. */
  color?: ColorValue
}

/** What the font builder writes beside a font. */
interface Description {
  icons: { properties: { name: string; code: number } }[]
  preferences: { fontPref: { metadata: { fontFamily: string } } }
}

/** Single-colour symbols, sized and coloured like text. A name that the font lacks is drawn in its own letters. */
export function createIconFont<Name extends string>(file: number, { icons, preferences }: Description) {
  const { fontFamily } = preferences.fontPref.metadata
  const font = { [fontFamily]: file }
  const characters = new Map(icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)]))
  const styles = StyleSheet.create({
    glyph: { fontSize: 24, includeFontPadding: false },
    // A style that glyphs share with the text beside them names another font.
    font: { fontFamily, fontWeight: 'normal' },
    unseen: { opacity: 0 }
  })

  function Glyph({ name, color, style, ...rest }: FontGlyphProps<Name>) {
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
        {characters.get(name) ?? name}
      </Text>
    )
  }
  /** A browser that has lost its connection could not fetch it any more. */
  return { Glyph, load: () => loadAsync(font) }
}
