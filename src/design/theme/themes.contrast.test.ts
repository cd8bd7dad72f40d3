/*
 * Works out the contrast of texts and icons on the fills they appear on, and fails with a list of
 * the pairs that fall short. A table names the pairs. Each fill is first blended onto the surface
 * of the theme, then each text onto that result, and the luminances of the two are compared. All
 * themes go through the same table, the partial one after a merge with the base theme.
 */
import { findProperty } from './findProperty'
import { mergeDeep } from './mergeDeep'
import { SembrioTheme } from './SembrioTheme'
import { BaseTheme, DarkTheme, HighContrastTheme, type Theme } from './Theme'
import type { ColorToken } from './tokenPaths'

type Rgb = [number, number, number]

/** Blends a colour with the opaque one below it. */
function flatten(color: string, below: Rgb = [255, 255, 255]): Rgb {
  // Hex colours must have six digits, read two at a time. From other notations the numbers are
  // picked out in order, and a colour without a fourth number counts as opaque.
  const [r, g, b, alpha = 1] = color.startsWith('#')
    ? [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16))
    : color.match(/[\d.]+/g)!.map(Number)
  // Black with an alpha of 0.4 on white gives 0 × 0.4 + 255 × 0.6 = 153 for each channel.
  return [r, g, b].map((value, at) => value! * alpha + below[at]! * (1 - alpha)) as Rgb
}

function luminance(color: Rgb) {
  // Undoes the sRGB gamma curve first, because the weights below apply to linear light. They add
  // up to 1, so white has a luminance of 1 and black of 0.
  const [r, g, b] = color.map(value => {
    const part = value / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * r! + 0.7152 * g! + 0.0722 * b!
}

function contrast(one: Rgb, other: Rgb) {
  // Sorting makes the order of the arguments irrelevant and keeps the ratio at 1 or more. Black
  // and white give 1.05 / 0.05 = 21.
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  return (light! + 0.05) / (dark! + 0.05)
}

/** Text colours that components use on each fill. Icons use the colours of the same names. */
const written: Partial<Record<ColorToken, string[]>> = {
  surface: [
    'active/primary',
    'active/secondary',
    'neutral/primary',
    'inactive/primary',
    'inactive/secondary',
    'inactive/tertiary',
    'focus/primary',
    'error/primary',
    'error/tertiary',
    'success/primary',
    'success/tertiary',
    'warning/primary',
    'warning/tertiary',
    'brand/teal'
  ],
  'fill/neutral/primary': ['active/primary', 'active/secondary', 'neutral/primary', 'inactive/primary'],
  'fill/neutral/secondary': [
    'active/primary',
    'active/secondary',
    'inactive/primary',
    'focus/primary',
    'error/primary'
  ],
  'fill/neutral/tertiary': ['active/primary', 'active/secondary'],
  'fill/neutral/quaternary': ['active/tertiary', 'static/primary', 'brand/gold'],
  'fill/active/primary': ['static/primary', 'active/tertiary'],
  'fill/active/secondary': ['active/primary', 'error/tertiary'],
  'fill/active/tertiary': ['active/tertiary', 'static/primary', 'brand/gold'],
  'fill/inactive/primary': ['active/primary', 'inactive/primary', 'inactive/tertiary'],
  'fill/static/primary': ['static/secondary'],
  'fill/static/secondary': ['static/primary', 'brand/gold'],
  'fill/hover/primary': ['active/primary', 'active/secondary'],
  'fill/hover/secondary': ['active/primary', 'active/secondary'],
  'fill/pressed/primary': ['active/primary', 'active/secondary'],
  'fill/transparency/primary': ['active/primary'],
  'fill/error/primary': ['active/tertiary', 'static/primary', 'error/secondary'],
  'fill/error/secondary': ['error/primary', 'error/tertiary'],
  'fill/success/primary': ['active/tertiary', 'static/primary'],
  'fill/success/secondary': ['success/tertiary'],
  'fill/warning/primary': ['active/tertiary', 'static/primary'],
  'fill/warning/secondary': ['warning/primary', 'warning/tertiary'],
  'fill/brand/blue': ['active/tertiary'],
  'fill/brand/green': ['active/tertiary'],
  'fill/brand/purple': ['active/tertiary'],
  'fill/brand/red': ['active/tertiary'],
  'fill/brand/teal': ['active/tertiary'],
  'fill/brand/lightteal': ['brand/teal']
}

/**
 * Returns a line of text for each pair whose contrast is below the least ratio, so an empty array
 * means that the theme passes. Another table can be given to test a single case.
 */
function faint({ colors }: Theme, role: 'text' | 'icon', least: number, on = written) {
  const surface = flatten(colors.surface)
  return Object.entries(on).flatMap(([fill, texts]) => {
    // A fill may be translucent, so its visible colour depends on the surface below it. The texts
    // need this opaque result to be blended in turn.
    const below = flatten(findProperty(colors, fill) as string, surface)
    return texts.flatMap(text => {
      const color = findProperty(colors[role], text) as string | undefined
      // Texts and icons share the table, but a role may lack a colour of some name. Such a pair is
      // given exactly the least ratio and so isn't reported.
      const ratio = color ? contrast(flatten(color, below), below) : least
      return ratio < least ? [`${role}/${text} on ${fill}: ${ratio.toFixed(2)}`] : []
    })
  })
}

/**
 * The partial theme doesn't set every colour the table names, surface among them, so it can only
 * be tested after the merge.
 */
const sembrio = mergeDeep<Theme>(BaseTheme, SembrioTheme)

// The two numbers in a row are the least contrast for texts and for icons.
it.each([
  ['light', BaseTheme, 4.5, 3],
  ['dark', DarkTheme, 4.5, 3],
  ['high contrast', HighContrastTheme, 7, 4.5],
  ['Sembrio', sembrio, 4.5, 3]
] as const)('has readable texts and icons on every fill in the %s theme', (_, theme, text, icon) => {
  // Comparing with an empty array, not just a length, makes a failure show each pair with its
  // ratio.
  expect([...faint(theme, 'text', text), ...faint(theme, 'icon', icon)]).toEqual([])
  // The spinner of a light button.
  expect(faint(theme, 'icon', 3, { 'fill/static/primary': ['neutral/primary'] })).toEqual([])
})
