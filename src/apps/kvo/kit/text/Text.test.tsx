import { fireEvent, render, screen } from '@testing-library/react-native'
import { DefaultTheme } from '../theme/createTheme'
import { Text } from './Text'

test('every type has a style, and texts ignore the phone’s font size', () => {
  const types = Object.values(Text.types)
  expect(types).toHaveLength(54)
  expect(types.filter(type => !DefaultTheme.typography[type])).toEqual([])

  render(<Text>Plain</Text>)
  expect(screen.getByText('Plain')).toHaveStyle(DefaultTheme.typography.bodyRegular1)
  expect(screen.getByText('Plain')).toHaveProp('allowFontScaling', false)
})

test('matches of a pattern get its style and handler, and no other pattern applies inside them', () => {
  const call = jest.fn()
  render(
    <Text
      isParsedText
      id="note"
      parsedTextProps={{
        parse: [
          { pattern: /<b>(.*?)<\/b>/, style: { fontWeight: '700' }, renderText: (_, [, inner]) => inner },
          { pattern: /\d+/g, onPress: call }
        ]
      }}
    >
      {'Call <b>Mei 1</b> on 81234567 or <b>Tan</b>'}
    </Text>
  )
  expect(screen.getByTestId('test-note')).toHaveTextContent('Call Mei 1 on 81234567 or Tan')
  expect(screen.getByText('Mei 1')).toHaveStyle({ fontWeight: '700' })
  expect(screen.getByText('Tan')).toHaveStyle({ fontWeight: '700' })
  fireEvent.press(screen.getByText('81234567'))
  expect(call).toHaveBeenCalledWith('81234567')
})
