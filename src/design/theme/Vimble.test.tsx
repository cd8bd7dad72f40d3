/*
 * Checks how token paths become values, how a provider picks and merges its themes, and how text
 * styles are computed. The provider tests share a helper that renders a probe component inside the
 * given providers and hands back what the hooks of the three foundations returned there. Values
 * are compared with the base tokens where these could change, and with literals where the result
 * itself matters.
 */
import { render } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { packages } from '../packages/table'
import { BaseColors } from '../tokens/BaseColors'
import { BaseSpacing } from '../tokens/BaseSpacing'
import { createTextStyle } from '../tokens/createTextStyle'
import { DarkColors } from './DarkColors'
import { SembrioTheme } from './SembrioTheme'
import { BaseTheme } from './Theme'
import type { SpacingToken } from './tokenPaths'
import { ThemeVariant, Vimble } from './Vimble'

const { core, kelvaro, listingCreation } = packages

/** Returns the theme objects of the three foundations inside the given providers. */
function under(wrap: (inside: ReactElement) => ReactElement) {
  // Empty until Look has rendered, which the cast hides from the type checker. The object is
  // returned right after render, so Look must have filled it by then.
  const seen: Record<'core' | 'kelvaro' | 'listingCreation', Vimble> = {} as never
  function Look() {
    // Reads the three contexts at the same place in the tree, so one render shows which
    // foundations a provider reaches.
    Object.assign(seen, {
      core: core.useVimble(),
      kelvaro: kelvaro.useVimble(),
      listingCreation: listingCreation.useVimble()
    })
    return null
  }
  render(wrap(<Look />))
  return seen
}

describe('the theme object', () => {
  it('works when destructured', () => {
    // The members are taken off the object here, so one that needed to be called on its instance
    // would fail.
    const { color, spacing, borderRadius, buttonsBorderRadius, elevation, gradient, typography } = Vimble.create()
    expect(color('fill/active/primary')).toBe(BaseColors.fill.active.primary)
    // A falsy path comes back as it is, without a look into the colours.
    expect([color(), color('')]).toEqual([undefined, ''])
    // Takes two steps: buttonsBorderRadius gives the token 'full', and borderRadius turns that
    // into 100.
    expect(borderRadius(buttonsBorderRadius())).toBe(100)
    expect(borderRadius('small-medium')).toBe(12)
    expect(elevation('hard/up/large')).toEqual({ offset: { x: 0, y: -8 }, color: '#282C2E', alpha: 0.2, blur: 16 })
    expect(gradient('transparency/black/down')).toEqual(['rgba(0,0,0,0.40)', 'rgba(0,0,0,0)'])
    expect(typography('display').fontFamily).toBe('Poppins-SemiBold')
    expect(spacing('x2', 1)).toBe(BaseSpacing.x2 - 1)
  })

  it('returns 0 for unknown spacing steps, and accepts steps as strings', () => {
    // The step is text to test the conversion: '9' minus 1 gives 8. The unknown step x7 gives 0
    // and not -1, as nothing is subtracted from it.
    const spacing = { ...BaseSpacing, x2: '9' as unknown as number }
    const vimble = Vimble.create({ ...BaseTheme, dimension: { ...BaseTheme.dimension, spacing } })
    expect([vimble.spacing('x2', 1), vimble.spacing('x7' as SpacingToken, 1)]).toEqual([8, 0])
  })
})

describe('providers', () => {
  it('only affect their own foundation', () => {
    const Provider = core.createProvider()
    // Only core gets a provider, so the other two hooks fall back to the default value of their
    // own contexts.
    const seen = under(inside => <Provider variant={ThemeVariant.Dark}>{inside}</Provider>)
    expect(seen.core.themeVariant()).toBe('Dark')
    expect(seen.core.color('surface')).toBe(DarkColors.surface)
    expect(seen.kelvaro.color('surface')).toBe(BaseColors.surface)
    expect([seen.kelvaro.themeVariant(), seen.listingCreation.themeVariant()]).toEqual(['Light', 'Light'])
  })

  it('merge an option into the default theme, but not into other variants', () => {
    const Sembrio = core.createProvider({ theme: { light: SembrioTheme } })
    const light = under(inside => <Sembrio>{inside}</Sembrio>).core
    expect(light.color('fill/active/primary')).toBe(SembrioTheme.colors?.fill?.active?.primary)
    expect(light.color('fill/success/primary')).toBe(BaseColors.fill.success.primary)
    // The base style is Poppins-SemiBold, so this shows that the weight survives the change of
    // font.
    expect(light.typography('label/m').fontFamily).toBe('Mulish-SemiBold')

    const dark = under(inside => <Sembrio variant={ThemeVariant.Dark}>{inside}</Sembrio>).core
    // Tests identity, not equality: the merge copies just the branches that the option touches, so
    // the dark colours are still the same object.
    expect(dark.theme.colors).toBe(DarkColors)
    expect(dark.typography('label/m').fontFamily).toBe('Poppins-SemiBold')
    expect(BaseTheme.colors).toBe(BaseColors)
  })

  it('concatenate the colours of a gradient', () => {
    // The base gradient has two colours, and the one given here is added after them instead of
    // replacing them.
    const Provider = core.createProvider({ theme: { light: { gradients: { single: { red: ['#000000'] } } } } })
    const { gradient } = under(inside => <Provider>{inside}</Provider>).core
    expect(gradient('single/red')).toEqual(['#FF0F0F', '#940000', '#000000'])
  })

  it('use the light theme for an unknown variant, but report the variant’s name', () => {
    const Provider = core.createProvider()
    // 'Sepia' matches neither dark nor high contrast and so gets the light theme, while the name
    // is stored as it was given.
    const { core: seen } = under(inside => <Provider variant={'Sepia' as ThemeVariant}>{inside}</Provider>)
    expect([seen.color('surface'), seen.themeVariant()]).toEqual([BaseColors.surface, 'Sepia'])
  })
})

it('defines the corners of segments and selection controls only in listing creation', () => {
  // Renders without a provider, so each hook returns the default theme of its package.
  const seen = under(inside => inside)
  expect(seen.listingCreation.segmentIndicatorBorderRadius()).toBe('small-medium')
  expect(seen.listingCreation.selectionControlsCheckboxBorderRadius()).toBe('full')
  expect(seen.core.segmentIndicatorBorderRadius()).toBeUndefined()
})

it.each([
  ['700', 'Poppins-Bold'],
  ['600', 'Poppins-SemiBold'],
  ['500', 'Poppins-Regular']
])('creates a text style of weight %s', (weight, fontFamily) => {
  // The line height is a ratio and the letter spacing a percentage of the size: 16 × 1.5 = 24, and
  // 2 % of 16 = 0.32.
  const options = { family: 'Poppins', weight, size: 16, lineHeightPercent: 1.5, letterSpacingPercent: 2 }
  expect(createTextStyle(options)).toEqual({ fontFamily, fontSize: 16, lineHeight: 24, letterSpacing: 0.32 })
})
