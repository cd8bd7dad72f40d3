import { act, render, screen } from '@testing-library/react-native'
import type { GlyphName } from './GlyphName'
import { Icon } from './Icon'
import selection from './selection.json'

test('shows the glyph of a name, and plain letters if the font has none', async () => {
  const { code } = selection.icons.find(({ properties }) => properties.name === 'camera')!.properties
  render(<Icon iconName="camera" testID="icon" />)
  await act(async () => undefined)
  const icon = () => screen.getByTestId('icon', { includeHiddenElements: true })
  expect(icon()).toHaveTextContent(String.fromCodePoint(code))
  expect(icon()).toHaveStyle({ fontFamily: 'IconSembrio' })
  screen.rerender(<Icon iconName={'promotion' as GlyphName} testID="icon" />)
  expect(icon()).toHaveTextContent('promotion')
})
