/*
 * Renders the small display components of the core package and checks the result at the platform
 * boundary: flattened styles, props passed to the icon or spinner, and calls to the accessibility
 * API. Expected values come from the base tokens, so a changed token doesn't break the tests,
 * while a changed mapping from name to token does.
 */
import { render } from '@testing-library/react-native'
import { AccessibilityInfo, StyleSheet, type TextStyle } from 'react-native'
import { Divider, Icon, Spinner, Text } from '../packages/core'
import { Icon as ListingCreationIcon } from '../packages/listing-creation'
import { BaseColors } from '../tokens/BaseColors'
import { BaseTypography } from '../tokens/BaseTypography'

/**
 * `style` may be a nested array. Flattening merges it as React Native does, with later entries
 * winning.
 */
const styleOf = (view: { props: { style?: unknown } }) => StyleSheet.flatten(view.props.style as TextStyle)

it('uses the body style and the default colour, unless they are overridden', () => {
  const { getByText } = render(
    <>
      <Text>plain</Text>
      <Text typography="label/l" color="text/error/primary" style={{ color: 'blue' }}>
        styled
      </Text>
    </>
  )
  expect(styleOf(getByText('plain'))).toMatchObject({ ...BaseTypography.body.m, color: BaseColors.text.active.primary })
  // The caller's style comes last in `createText`, so blue replaces the colour of the `color`
  // token.
  expect(styleOf(getByText('styled'))).toMatchObject({ ...BaseTypography.label.l, color: 'blue' })
})

it.each([
  [true, true, 'underline line-through'],
  [true, false, 'underline'],
  [false, true, 'line-through'],
  [false, false, undefined]
])('decorates a text: underline %s, strikethrough %s', (underline, strikethrough, line) => {
  const { getByText } = render(
    <Text underline={underline} strikethrough={strikethrough}>
      text
    </Text>
  )
  expect(styleOf(getByText('text')).textDecorationLine).toBe(line)
})

// No platform is set here, so this relies on the test environment reporting `ios`. Elsewhere
// `useAnnouncement` has no text to announce.
it('announces changes of a live text on iPhones, but not its initial value', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue()
  const { rerender } = render(<Text aria-live="polite">{2}</Text>)
  // The first render shows 2, which has no letters and stays silent. The repeated 2 doesn't run
  // the effect again. 0 is announced because it is turned into a string before falsy texts are
  // filtered out, and nested texts are joined into "Photos: 3".
  const texts = [2, 0, '', ['Photos: ', <Text key="count">{3}</Text>]]
  for (const text of texts) rerender(<Text aria-live="polite">{text}</Text>)
  // New keys make React mount new components. This one isn't live and stays silent, whereas the
  // next one announces its initial text because that contains letters.
  rerender(<Text key="new">Wrong password</Text>)
  rerender(
    <Text key="live" aria-live="polite">
      Wrong password
    </Text>
  )
  // With the role "status", the initial "Select" is taken for a value and skipped. Only the change
  // to "1 bedroom" is announced.
  for (const text of ['Select', '1 bedroom'])
    rerender(
      <Text key="value" role="status" aria-live="polite">
        {text}
      </Text>
    )
  expect(announce.mock.calls.map(([words]) => words)).toEqual(['0', 'Photos: 3', 'Wrong password', '1 bedroom'])
})

it('colours a spinner by name or by value', () => {
  const { getByTestId } = render(
    <>
      <Spinner testID="named" color="green" size="small" />
      <Spinner testID="valued" color="#123456" />
    </>
  )
  expect(getByTestId('named').props.color).toBe(BaseColors.icon.success.primary)
  expect(getByTestId('valued').props.color).toBe('#123456')
})

it('renders a divider whose style can be changed', () => {
  const { getByTestId } = render(<Divider testID="line" style={{ height: 2 }} />)
  expect(styleOf(getByTestId('line'))).toEqual({ height: 2, backgroundColor: BaseColors.border.active.secondary })
})

it('gives an icon its size and colour, and a test ID in listing creation', () => {
  const glyph = jest.fn(() => null)
  render(
    <>
      <Icon icon={glyph} />
      <Icon icon={glyph} color="icon/brand/red" width={16} testID="mine" />
      <ListingCreationIcon icon={glyph} testID="" />
    </>
  )
  // A `width` of 16 leaves the height at 24, so the two sizes are independent. `toEqual` ignores
  // undefined props, so the first icon may still receive an undefined `testID`.
  expect(glyph.mock.calls.map(([props]: unknown[]) => props)).toEqual([
    { fill: BaseColors.icon.active.primary, width: 24, height: 24 },
    { fill: BaseColors.icon.brand.red, width: 16, height: 24, testID: 'mine' },
    { fill: BaseColors.icon.active.primary, width: 24, height: 24, testID: 'vimble-icon' }
  ])
})
