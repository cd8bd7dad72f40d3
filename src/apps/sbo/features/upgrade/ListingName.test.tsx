import { render, screen } from '@testing-library/react-native'
import type { Listing } from '../../stores/listings/Listing'
import { ListingName } from './ListingName'

test('a house without a name is titled with its type, only once', () => {
  const house: Listing = { id: '1', channel: { description: 'Rent' }, propertyType: { description: 'Terrace House' } }
  render(<ListingName listing={house} />)
  expect(screen.getAllByText('Rent | Terrace House')).toHaveLength(1)
})
