import { useBackButton } from '@core/navigation/useBackButton'
import { useScreenCloseGuard } from '@core/navigation/useScreenCloseGuard'
import { useScreenFocus } from '@core/navigation/useScreenFocus'
import { PostedListingHost } from '@feature/listing-creation/PostedListingHost'
import { backButton } from '@platform/navigation/backButton'
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  useNavigation
} from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack'
import { Text } from '@vimble/packages/core'
import { createContext, useContext, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type Address, type featureScreen, sampleAgentContext } from './featureScreen'
import type { SampleAgent } from './signInSample'

type Features = Readonly<Record<string, ReturnType<typeof featureScreen>>>

const Stack = createNativeStackNavigator<ParamListBase>()
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } }
const home = 'FeaturePage'
const namesContext = createContext<string[]>([])

/** The first screen of the page, which lists all features. */
function Home() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>()
  const agent = useContext(sampleAgentContext)
  return (
    <View style={styles.home} testID="feature-page">
      <Text typography="title/s">{agent?.username}</Text>
      {useContext(namesContext).map(name => (
        <Pressable key={name} role="link" onPress={() => navigation.navigate(name)}>
          <Text typography="body/m">{name}</Text>
        </Pressable>
      ))}
    </View>
  )
}

interface FeatureHostProps {
  features: Features
  /** The feature to open first. */
  feature?: string
  address: Address
  agent: SampleAgent
}

/**
 * Replaces the Kelvaro or Sembrio app with a root stack that only contains the shared features. If a feature opens one
 * of the app's own screens, the page only shows the screen's name.
 */
export function FeatureHost({ features, feature, address, agent }: FeatureHostProps) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null)
  const isKnown = feature !== undefined && feature in features
  const [flavourRequest, setFlavourRequest] = useState(feature && !isKnown ? `There is no feature "${feature}"` : '')

  useBackButton(container)
  useScreenCloseGuard(container)
  useScreenFocus(container)

  const opened = isKnown ? [{ name: feature, params: address }] : []
  return (
    <sampleAgentContext.Provider value={agent}>
      <namesContext.Provider value={Object.keys(features)}>
        <NavigationContainer
          ref={container}
          theme={theme}
          initialState={{ routes: [{ name: home }, ...opened] }}
          navigationInChildEnabled
          documentTitle={{ enabled: false }}
          onReady={backButton.hold}
          onStateChange={() => setFlavourRequest('')}
          onUnhandledAction={({ payload }) => {
            const { name, params } = { name: '', params: {}, ...payload }
            setFlavourRequest(`${name} ${JSON.stringify(params)}`)
          }}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={home} component={Home} />
            {Object.entries(features).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
        <PostedListingHost />
        {flavourRequest !== '' && (
          <View style={styles.flavourRequest} pointerEvents="none">
            <Text typography="body/xs" color="text/static/primary" testID="asked-of-flavour">
              {flavourRequest}
            </Text>
          </View>
        )}
      </namesContext.Provider>
    </sampleAgentContext.Provider>
  )
}

const styles = StyleSheet.create({
  home: { flex: 1, padding: 24, gap: 16 },
  flavourRequest: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 8, backgroundColor: '#282C2E' }
})
