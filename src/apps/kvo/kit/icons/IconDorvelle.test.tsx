import { existsSync, readdirSync } from 'node:fs'
import { act, isHiddenFromAccessibility, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { IconDorvelle } from './IconDorvelle'
import selection from './selection.json'

const renderExample = async (icon: React.ReactElement) => {
  render(icon)
  await act(async () => {})
  return screen.getByTestId('icon', { includeHiddenElements: true })
}

test.each([
  [{ color: 'red' }, 'red'],
  [{ color: 'red', style: { color: 'blue', fontFamily: 'Poppins', fontWeight: '700' as const } }, 'blue']
])('a glyph is coloured like text: %j', async (colours, expected) => {
  const icon = await renderExample(<IconDorvelle testID="icon" name="kvo-triangle-down" {...colours} />)
  const code = selection.icons.find(({ properties }) => properties.name === 'kvo-triangle-down')?.properties.code
  expect(icon.props.children).toBe(String.fromCodePoint(code ?? 0))
  expect(StyleSheet.flatten(icon.props.style)).toMatchObject({
    color: expected,
    fontFamily: 'IconDorvelle',
    fontWeight: 'normal'
  })
})

test.each([
  [{ testID: 'icon' }, true],
  [{ accessibilityLabel: 'Offline' }, false],
  [{ 'aria-label': 'Offline' }, false]
])('only glyphs with a label are visible to screen readers: %j, hidden: %s', async (props, isHidden) => {
  render(<IconDorvelle name="kvo-offline" {...props} />)
  await act(async () => {})
  expect(isHiddenFromAccessibility(screen.UNSAFE_getByType(Text))).toBe(isHidden)
})

test('the font and its tables match the drawings', () => {
  const drawings = readdirSync(`${__dirname}/drawings`).map(file => file.replace('.svg', ''))
  expect(Object.keys(IconDorvelle.icons).sort()).toEqual(drawings.sort())
  expect(selection.icons.map(({ properties }) => properties.name)).toEqual(Object.values(IconDorvelle.icons))
  expect(existsSync(`${__dirname}/IconDorvelle.ttf`)).toBe(true)
})
