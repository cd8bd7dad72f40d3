import { ScrollParent } from '@feature/listing-creation/gallery/views/section/ScrollParent'
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { webProps } from '@vimble/foundation/webProps'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, type ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useStore } from '../../../stores/StoreProvider'
import { useScrollToError } from '../fields/useScrollToError'
import { Footer } from '../posting/Footer'
import { useStoreValue } from '../store/useLcv3Store'
import { CustomLoader } from './CustomLoader'
import { Header } from './Header'
import { useEditorTracking } from './useEditorTracking'
import { useStepBack } from './useStepBack'

/** Header, scrollable content and footer around the active module. */
export function BaseLayout({ children }: { children?: ReactNode }) {
  const scrollView = useRef<ScrollView>(null)
  const [scroll] = useState(() => ({ scrollRef: scrollView, scrollValue: new Animated.Value(0) }))
  const isBusy = useStoreValue('app.loadingMessageId') !== ''
  const active = useStoreValue('app.activeModuleIndex')
  const { lcv3ReferenceAndValidationData: referenceStore } = useStore()
  useScrollToError(scrollView)
  useEditorTracking()
  useStepBack()
  // biome-ignore lint/correctness/useExhaustiveDependencies: retries with each module until the rules are loaded
  useEffect(() => void referenceStore.loadRules(), [referenceStore, active])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new module starts at the top
  useEffect(() => scroll.scrollValue.setValue(0), [scroll, active])
  return (
    <SafeAreaView style={styles.screen}>
      <View {...webProps({ inert: isBusy })} style={styles.fill}>
        <Header />
        <KeyboardScrollView
          // Remount the scroll view for each module, so that the module starts at the top.
          key={active}
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => scroll.scrollValue.setValue(nativeEvent.contentOffset.y)}
          scrollEventThrottle={16}
          style={styles.fill}
          contentContainerStyle={styles.content}
        >
          <ScrollParent value={scroll}>{children}</ScrollParent>
        </KeyboardScrollView>
        <Footer />
      </View>
      {isBusy && <CustomLoader />}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  fill: { flex: 1 },
  // Room for an alert, so that it doesn't cover the last field.
  content: { flexGrow: 1, padding: 16, paddingBottom: 160 }
})
