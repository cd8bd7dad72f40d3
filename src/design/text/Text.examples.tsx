/*
 * Shows the typography and colour tokens in the catalogue by rendering `Text` once for each entry
 * of two lists, with decorated lines after them. The callback gets `Text` as an argument, built on
 * the packages passed to `examples`, so the samples don't depend on one package's component.
 */
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import * as kelvaro from '../packages/kelvaro'
import * as listingCreation from '../packages/listing-creation'
import type { ColorToken, TypographyToken } from '../theme/tokenPaths'

/**
 * Entries double as React keys, so they must be unique. The type rejects unknown tokens but
 * doesn't demand a complete list: a new token needs its own entry to be shown.
 */
const styles: TypographyToken[] = [
  'display',
  'headline',
  'title/xl',
  'title/l',
  'title/m',
  'title/s',
  'title/xs',
  'body/l',
  'body/m',
  'body/s',
  'body/xs',
  'label/l',
  'label/m',
  'label/s',
  'label/xs',
  'caption/m',
  'caption/s',
  'caption/xs'
]

const colors: ColorToken[] = [
  'text/active/primary',
  'text/active/secondary',
  'text/neutral/primary',
  'text/inactive/primary',
  'text/focus/primary',
  'text/error/primary',
  'text/success/primary',
  'text/warning/primary',
  'text/brand/teal'
]

/**
 * The Thai words have marks above the letters, and `numberOfLines={1}` switches on the `oneLine`
 * style, so a sample shows whether a type style clips them.
 */
export default examples('Text', { core, kelvaro, listingCreation }, ({ Text }) => ({
  'Type styles': styles.map(typography => (
    <Text key={typography} typography={typography} numberOfLines={1}>
      {typography} 2 ห้องน้ำ
    </Text>
  )),
  Colours: colors.map(color => (
    <Text key={color} typography="label/m" color={color}>
      {color}
    </Text>
  )),
  Lines: (
    <>
      <Text underline>Underlined</Text>
      <Text strikethrough>S$ 1,250,000</Text>
    </>
  )
}))
