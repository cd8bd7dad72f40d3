import { inBrowser } from '@vimble/foundation/inBrowser'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Footer } from '../posting/Footer'
import { useStoreValue } from '../store/useLcv3Store'
import { CustomLoader } from './CustomLoader'

/** The frame around the active module. */
export function BaseLayout({ children }: { children?: ReactNode }) {
  const isBusy = useStoreValue('app.loadingMessageId') !== ''
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: '#FFFFFF' }}>
      <View {...inBrowser({ inert: isBusy })} style={{ flex: 1 }}>
        <ScrollView style={{ flex: 1 }} contentContainerStyle={{ padding: 16 }}>
          {children}
        </ScrollView>
        <Footer />
      </View>
      {isBusy && <CustomLoader />}
    </SafeAreaView>
  )
}
