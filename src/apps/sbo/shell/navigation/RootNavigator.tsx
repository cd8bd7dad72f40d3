import { useBackButton } from '@core/navigation/useBackButton'
import { useKeptFocus } from '@core/navigation/useKeptFocus'
import { DefaultTheme, NavigationContainer, type NavigationContainerRef } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Surface, Text } from '@vimble/packages/core'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { setNavigator } from '../../base/navigation/openScreen'
import { STUDIO } from '../../base/navigation/screenNames'
import { useUser } from '../../stores/user/useUser'
import { features } from '../features'
import { screenPaths } from './screenPaths'

const Stack = createNativeStackNavigator()
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#FFFFFF' } }
const paths = screenPaths(features)
const screens = features.flatMap(({ rootScreens }) => Object.entries(rootScreens ?? {}))

function Studio() {
  const { user } = useUser()
  return (
    <Surface style={styles.screen}>
      <Text typography="title/s">Sembrio</Text>
      <Text typography="body/s">{user?.fullName}</Text>
    </Surface>
  )
}

/** The navigation of the signed-in part: the side menu with its tabs, and what opens above it. */
export function RootNavigator() {
  const container = useRef<NavigationContainerRef<Record<string, object | undefined>>>(null)
  useEffect(() => {
    setNavigator(container.current, paths)
    return () => setNavigator(null)
  }, [])
  useBackButton(container)
  useKeptFocus(container)
  return (
    <NavigationContainer ref={container} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator initialRouteName={STUDIO} screenOptions={{ headerShown: false }}>
        <Stack.Screen name={STUDIO} component={Studio} />
        {screens.map(([name, { component }]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 } })
