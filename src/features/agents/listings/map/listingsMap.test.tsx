import { initializeI18n } from '@core/translations/i18n'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { ListingMapPin } from './ListingMapPin'
import { ListingsMap } from './ListingsMap'

jest.mock('@platform/maps/PinMap', () => {
  const Children = ({ children }: PropsWithChildren) => children
  return { PinMap: Children, MapPlace: Children, usePinPress: (onPress: () => void) => ({ onPress }) }
})

const camera = { latitude: 1.3, longitude: 103.8, zoom: 10 }
const ignore = () => {}

test.each(['12', 12])('the pin of the selected listing is larger, even with an ID like %j', async id => {
  await initializeI18n('en-SG')
  const pin = { longitude: 103.8, numberOfListings: 1 }
  const clusters = [
    { ...pin, latitude: 1.3, listingId: '11' },
    { ...pin, latitude: 1.4, listingId: id as string }
  ]
  render(
    <ListingsMap
      camera={camera}
      clusters={clusters}
      selectedListingId="12"
      onListingPress={ignore}
      onGroupPress={ignore}
      onMoveEnd={ignore}
    />
  )
  expect(screen.UNSAFE_getAllByType(ListingMapPin).map(({ props }) => props.height)).toEqual([32, 52])
})

test('a pin of several listings opens none of them, even if the service returns null as their ID', async () => {
  await initializeI18n('en-SG')
  const group = { latitude: 1.3, longitude: 103.8, numberOfListings: 3, listingId: null as unknown as undefined }
  const [open, gather] = [jest.fn(), jest.fn()]
  render(
    <ListingsMap camera={camera} clusters={[group]} onListingPress={open} onGroupPress={gather} onMoveEnd={ignore} />
  )
  fireEvent.press(screen.getByTestId('map-pin-group'))
  expect([open.mock.calls, gather.mock.calls]).toEqual([[], [[group]]])
})
