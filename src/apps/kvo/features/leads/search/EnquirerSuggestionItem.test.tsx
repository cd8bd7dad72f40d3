import { fireEvent, render, screen } from '@testing-library/react-native'
import { EnquirerSuggestionItem } from './EnquirerSuggestionItem'

test.each([
  [{ consumerUmstid: 'u1' }, 1],
  [{ consumerMobileHash: 'h1' }, 1],
  [{ consumerEmail: 'dana@example.com' }, 0]
])('pressing an enquirer with %j selects them %d times', (details, count) => {
  const handlePress = jest.fn()
  render(<EnquirerSuggestionItem index={0} item={{ consumerName: 'Dana', ...details }} onPress={handlePress} />)
  fireEvent.press(screen.getByTestId('test-search-card-0'))
  expect(handlePress).toHaveBeenCalledTimes(count)
})

test.each([
  ['dana@example.com', '+65 9123 4567 • dana@example.com'],
  [undefined, '+65 9123 4567']
])('the phone number is below the name, with the e-mail address %s next to it', (consumerEmail, shown) => {
  const item = { consumerName: 'Dana', consumerMobile: '+65 9123 4567', consumerEmail }
  render(<EnquirerSuggestionItem index={0} item={item} onPress={() => undefined} />)
  expect(screen.getByTestId('test-body')).toHaveTextContent(shown)
})
