import { initializeI18n } from '@core/translations/i18n'
import { render, screen } from '@testing-library/react-native'
import { BathOutline } from '@vimble/icons/BathOutline'
import { BedOutline } from '@vimble/icons/BedOutline'
import { ListingCard } from './ListingCard'

test('a studio shows its bathrooms, but no bedrooms', async () => {
  await initializeI18n('en-SG')
  render(<ListingCard data={{ name: 'Loft', sizes: { bedrooms: { value: 0 }, bathrooms: { value: 2 } } }} />)
  expect(screen.getByTestId('listing-baths')).toHaveTextContent('2')
  expect(screen.UNSAFE_queryAllByType(BathOutline)).toHaveLength(1)
  expect(screen.UNSAFE_queryAllByType(BedOutline)).toHaveLength(0)
})
