/*
 * Shows the colour tokens in the catalogue as swatches, so that themes can be compared by eye.
 * Fills are labelled with their own token in a text colour chosen for them, borders are drawn
 * around a labelled surface, and chart colours appear as rows of unlabelled bars. The lists hold
 * token paths rather than colour values, which leaves it to `Surface` and `Text` to resolve them.
 */
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import type { ColorToken } from './tokenPaths'

/**
 * Each pair is a background and the text colour shown on it. A pair has to stay legible in the
 * dark and high-contrast themes, too: `fill/active/tertiary` is black in high contrast, so it goes
 * with the gold text rather than a dark one. The fill is also the React key, so a fill can't be
 * listed twice with different texts.
 */
const fills: [ColorToken, ColorToken][] = [
  ['surface', 'text/active/primary'],
  ['fill/active/primary', 'text/static/primary'],
  ['fill/active/secondary', 'text/active/primary'],
  ['fill/active/tertiary', 'text/brand/gold'],
  ['fill/inactive/primary', 'text/inactive/primary'],
  ['fill/inactive/tertiary', 'text/active/primary'],
  ['fill/neutral/primary', 'text/active/primary'],
  ['fill/neutral/secondary', 'text/active/secondary'],
  ['fill/neutral/tertiary', 'text/active/primary'],
  ['fill/neutral/quaternary', 'text/active/tertiary'],
  ['fill/static/primary', 'text/static/secondary'],
  ['fill/static/secondary', 'text/static/primary'],
  ['fill/hover/primary', 'text/active/primary'],
  ['fill/hover/secondary', 'text/active/primary'],
  ['fill/pressed/primary', 'text/active/primary'],
  ['fill/error/primary', 'text/active/tertiary'],
  ['fill/error/secondary', 'text/error/primary'],
  ['fill/success/primary', 'text/active/tertiary'],
  ['fill/success/secondary', 'text/success/tertiary'],
  ['fill/warning/primary', 'text/active/tertiary'],
  ['fill/warning/secondary', 'text/warning/tertiary'],
  ['fill/brand/blue', 'text/active/tertiary'],
  ['fill/brand/green', 'text/active/tertiary'],
  ['fill/brand/lightteal', 'text/brand/teal'],
  ['fill/brand/purple', 'text/active/tertiary'],
  ['fill/brand/teal', 'text/active/tertiary']
]

const borders: ColorToken[] = [
  'border/active/primary',
  'border/active/secondary',
  'border/active/tertiary',
  'border/active/quaternary',
  'border/inactive/primary',
  'border/neutral/primary',
  'border/focus/primary',
  'border/error/primary',
  'border/success/primary',
  'border/warning/primary'
]

/**
 * `as const` keeps the literal names, so the compiler can check the paths built from them below:
 * "light" and "blue" give `fill/charts/lightblue`. A new hue needs a plain, a light and a lighter
 * token.
 */
const series = ['blue', 'gold', 'purple', 'orange', 'gray'] as const

/**
 * The callback reads `styles`, which is only assigned further down, so it must not run before this
 * module has finished loading.
 */
export default examples('Colours', { core }, ({ Surface, Text }) => ({
  Fills: (
    <View style={styles.grid}>
      {fills.map(([fill, text]) => (
        <Surface
          key={fill}
          backgroundColor={fill}
          borderRadius="small"
          borderWidth={1}
          borderColor="border/active/secondary"
          style={styles.swatch}
        >
          <Text typography="caption/s" color={text}>
            {fill}
          </Text>
        </Surface>
      ))}
    </View>
  ),
  Borders: (
    <View style={styles.grid}>
      {borders.map(border => (
        <Surface key={border} borderRadius="small" borderWidth={2} borderColor={border} style={styles.swatch}>
          <Text typography="caption/xs">{border}</Text>
        </Surface>
      ))}
    </View>
  ),
  Charts: series.map(hue => (
    <View key={hue} style={styles.row}>
      {(['', 'light', 'lighter'] as const).map(shade => (
        <Surface key={shade} backgroundColor={`fill/charts/${shade}${hue}`} style={styles.bar} />
      ))}
    </View>
  ))
}))

/**
 * The bars have no content, so they need a fixed height to be visible, and `flex: 1` gives the
 * three shades equal widths. The minimum width of a swatch keeps short token names from making
 * narrow boxes, and the grid wraps when a row is full.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { paddingHorizontal: 8, paddingVertical: 12, minWidth: 170 },
  row: { flexDirection: 'row', gap: 2 },
  bar: { flex: 1, height: 20 }
})
