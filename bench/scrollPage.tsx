import 'reflect-metadata'
import '@kvo/shell/signedIn'
import { idAsText, localeContext } from '@kvo/base/contexts/useLocalize'
import { ListCard } from '@kvo/features/my-listings/card/ListCard'
import { AppStore } from '@kvo/stores/AppStore'
import { StoreProvider } from '@kvo/stores/StoreProvider'
import { NavigationContainer } from '@react-navigation/native'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { listingsFrom } from './listingsFrom'
import { measureScrolling, ScrolledRows } from './measureScrolling'

window.fetch = async () => new Response('[]')
const store = new AppStore()
/** Shows text IDs, which are about as long as the real texts. */
const texts = { locale: 'en' as const, formatMessage: idAsText }
const press = () => undefined

function Page() {
  const [rows] = useState(() => store.listings.complete(listingsFrom(1, 5000)))
  return (
    <ScrolledRows
      rows={rows}
      keyOf={({ id }) => String(id)}
      titleOf={({ title }) => title ?? ''}
      renderCard={(listing, position) => (
        <ListCard listing={listing} position={position} onPress={press} onMorePress={press} />
      )}
    />
  )
}

Object.assign(window, {
  async measureScrolling() {
    await store.restored
    return measureScrolling()
  }
})
registerRootComponent(() => (
  <SafeAreaProvider>
    <StoreProvider value={store}>
      <localeContext.Provider value={texts}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Page />
        </NavigationContainer>
      </localeContext.Provider>
    </StoreProvider>
  </SafeAreaProvider>
))
