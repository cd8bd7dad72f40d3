import { useBackButton } from '@core/navigation/useBackButton'
import { useScreenCloseGuard } from '@core/navigation/useScreenCloseGuard'
import { useScreenFocus } from '@core/navigation/useScreenFocus'
import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { DefaultTheme, NavigationContainer, type NavigationContainerRef } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useLayoutEffect, useRef } from 'react'
import { setNavigator } from '../../base/navigation/openScreen'
import { STUDIO } from '../../base/navigation/screenNames'
import { Colors } from '../../kit/styles/Colors'
import { features } from '../features'
import { useFollowLinks } from '../links/useFollowLinks'
import { DrawerNavigator } from './DrawerNavigator'
import { screenPaths } from './screenPaths'

const Stack = createNativeStackNavigator()
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Colors.primaryBrandingColor, background: Colors.white, text: Colors.text }
}
const paths = screenPaths(features)
const screens = features.flatMap(({ rootScreens }) => Object.entries(rootScreens ?? {}))

/** Root of the signed-in navigation: the side menu with the tabs, and the screens that open above. */
export function RootNavigator() {
  const container = useRef<NavigationContainerRef<Record<string, object | undefined>>>(null)
  useLayoutEffect(() => {
    setNavigator(container.current, paths)
    return () => setNavigator(null)
  }, [])
  useBackButton(container)
  useFollowLinks(container)
  useScreenCloseGuard(container)
  useScreenFocus(container)
  return (
    <NavigationContainer ref={container} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator initialRouteName={STUDIO} screenOptions={{ headerShown: false }} screenLayout={guardedScreen}>
        <Stack.Screen name={STUDIO} component={DrawerNavigator} />
        {screens.map(([name, { component }]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
