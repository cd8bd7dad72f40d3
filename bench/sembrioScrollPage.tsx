import 'reflect-metadata'
import { ApolloProvider } from '@apollo/client/react'
import { NavigationContainer } from '@react-navigation/native'
import { AppContext } from '@sbo/base/app-context/AppContext'
import { createAppContext } from '@sbo/base/app-context/createAppContext'
import { createClient } from '@sbo/base/graphql/createClient'
import { init } from '@sbo/base/texts/init'
import { addTexts } from '@sbo/base/texts/translate'
import { ListingCard } from '@sbo/features/listings/card/ListingCard'
import { createListMovement } from '@sbo/features/listings/list/listMovement'
import { texts } from '@sbo/features/listings/texts'
import { loadIcons } from '@sbo/kit/icons/Icon'
import type { Listing } from '@sbo/stores/listings/Listing'
import { registerRootComponent } from 'expo'
import { Animated } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { measureScrolling, ScrolledRows } from './measureScrolling'

window.fetch = async () =>
  new Response('{"data":{"marketComparison":null}}', { headers: { 'content-type': 'application/json' } })
const appContext = createAppContext('production')
const client = createClient(appContext.apolloClientConfig)
const ready = Promise.all([init(), loadIcons()])
addTexts({ ...texts, leads: 'Leads' })

const english = (text: string) => ({ text: { en_GB: text } })
const listing = (id: number): Listing => ({
  id: String(id),
  status: { code: 2 },
  channel: { code: 1, description: 'Sale' },
  propertyType: { code: 3, description: 'Condominium' },
  listingProduct: { code: 1 + (id % 4), description: 'Standard' },
  location: {
    level1: english('Selangor'),
    level2: english('Puchong'),
    level3: english('Bandar Puteri'),
    level5: english(`Park View ${id % 90}`),
    address: { en_GB: '1 Jalan Puteri' },
    postalCode: '47100'
  },
  salePrice: { fixed: 1_000_000 + id },
  saleableArea: 990,
  statusDate: '2026-01-01T00:00:00Z',
  expiryDate: '2026-03-01T00:00:00Z',
  requestorListingPermission: {
    canDuplicateListing: true,
    canExtendListing: true,
    canReAdvertiseListing: true,
    canUpgradeListing: true
  }
})
const rows = Array.from({ length: 5000 }, (_, index) => listing(index + 1))

const movement = createListMovement()
const scale = new Animated.Value(0).interpolate({ inputRange: [0, 1], outputRange: [1, 0.95] })
const press = () => undefined

Object.assign(window, {
  async measureScrolling() {
    await ready
    return measureScrolling()
  }
})
registerRootComponent(() => (
  <SafeAreaProvider>
    <AppContext.Provider value={appContext}>
      <ApolloProvider client={client}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <ScrolledRows
            rows={rows}
            keyOf={({ id }) => id}
            titleOf={({ id }) => `Park View ${id}`}
            onScroll={movement.onScroll}
            renderCard={each => (
              <ListingCard
                listing={each}
                isMarked={false}
                isBulkActionMode={false}
                isSelected={false}
                isDisabled={false}
                scale={scale}
                movement={movement}
                onPressItem={press}
                onLongPressItem={press}
                onAction={press}
              />
            )}
          />
        </NavigationContainer>
      </ApolloProvider>
    </AppContext.Provider>
  </SafeAreaProvider>
))
