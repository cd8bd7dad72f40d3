import { render, screen } from '@testing-library/react-native'
import { findAll } from './findAll'
import { boldPassages, typedPattern } from './passages'
import { Text } from './Text'

const marked = (text: string, value: string, prefix = false) =>
  findAll({ textToHighlight: text, searchWords: value.split(' '), prefix })
    .map(({ start, end, highlight }) => (highlight ? `[${text.slice(start, end)}]` : text.slice(start, end)))
    .join('')

test.each([
  ['+65 (8123) 4567', '+65 (', '[+65] [(]8123) 4567'],
  ['Ang Mo Kio, ang', 'ANG', '[Ang] Mo Kio, [ang]'],
  ['Clementi', '', 'Clementi'],
  ['a-b\\c/d [e]', '-b\\c/d [', 'a[-b\\c/d] [[]e]'],
  ['', 'a', '']
])('%s searched for "%s"', (text, value, result) => expect(marked(text, value)).toBe(result))

test('matches only word starts, which in Thai are anywhere', () => {
  expect(marked('Tan Satan (Tanglin)', 'tan  tang', true)).toBe('[Tan] Satan ([Tang]lin)')
  expect(marked('เขตห้วยขวาง', 'ห้วย', true)).toBe('เขต[ห้วย]ขวาง')
})

test('passages get their own styles', () => {
  const bold = { fontWeight: '700' } as const
  const parse = [boldPassages(bold), { pattern: typedPattern('1.5'), style: { color: 'red' } }]
  render(
    <Text isParsedText id="text" parsedTextProps={{ parse }}>
      {'From <b>one</b> to <B>two</b>\n<b>three</b> 1.5 or 125'}
    </Text>
  )
  expect(screen.getByTestId('test-text')).toHaveTextContent('From one to two three 1.5 or 125')
  expect(screen.getByText('one to two')).toHaveStyle(bold)
  expect(screen.getByText('three')).toHaveStyle(bold)
  expect(screen.getByText('1.5')).toHaveStyle({ color: 'red' })
  expect(screen.queryByText('125')).toBeNull()
})
