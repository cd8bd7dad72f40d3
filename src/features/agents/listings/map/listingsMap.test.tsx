import { initializeI18n } from '@core/translations/i18n'
import { render, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { ListingMapPin } from './ListingMapPin'
import { ListingsMap } from './ListingsMap'

jest.mock('@platform/PinMap', () => {
  const Children = ({ children }: PropsWithChildren) => children
  return { PinMap: Children, MapPlace: Children, usePinPress: (onPress: () => void) => ({ onPress }) }
})

test.each(['12', 12])('the pin of the chosen listing stands out, also with an id such as %j', async id => {
  await initializeI18n('en-SG')
  const pin = { longitude: 103.8, numberOfListings: 1 }
  const clusters = [
    { ...pin, latitude: 1.3, listingId: '11' },
    { ...pin, latitude: 1.4, listingId: id as string }
  ]
  const ignore = () => {}
  render(
    <ListingsMap
      camera={{ latitude: 1.3, longitude: 103.8, zoom: 10 }}
      clusters={clusters}
      selectedListingId="12"
      onListingPress={ignore}
      onGroupPress={ignore}
      onRest={ignore}
    />
  )
  expect(screen.UNSAFE_getAllByType(ListingMapPin).map(({ props }) => props.height)).toEqual([32, 52])
})
