import { render, screen } from '@testing-library/react-native'
import { ListingSuggestionItem } from './ListingSuggestionItem'

const place = { postalCode: '648154', districtText: 'Jurong' }

test.each([
  ['66 Arbour Way', '66 Arbour Way 648154 Jurong'],
  ['66 Jurong Way', '66 Jurong Way 648154 Jurong'],
  ['66 Arbour Way, Jurong, 648154', '66 Arbour Way, Jurong, 648154']
])('the address "%s" is shown as "%s"', (fullAddress, address) => {
  render(
    <ListingSuggestionItem index={0} item={{ listingId: 1, location: { ...place, fullAddress } }} onPress={jest.fn()} />
  )
  expect(screen.getByTestId('test-body')).toHaveTextContent(address)
})
