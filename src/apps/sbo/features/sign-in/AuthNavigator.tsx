import { useBackButton } from '@core/navigation/useBackButton'
import { useScreenCloseGuard } from '@core/navigation/useScreenCloseGuard'
import { useScreenFocus } from '@core/navigation/useScreenFocus'
import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { DefaultTheme, NavigationContainer, type NavigationContainerRef, useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { webProps } from '@vimble/foundation/webProps'
import { useRef } from 'react'
import type { TextId } from '../../base/texts/Texts'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { ForgotPassword } from './ForgotPassword'
import { Landing } from './Landing'
import { Login } from './Login'
import type { AuthRoutes, SignInRoutes } from './routes'

const Outer = createNativeStackNavigator<SignInRoutes>()
const Inner = createNativeStackNavigator<AuthRoutes>()
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } }

interface LeftButtonProps {
  icon: 'close_1' | 'chevron_left'
  testID: string
}

function LeftButton({ icon, testID }: LeftButtonProps) {
  const navigation = useNavigation()
  return (
    <Button
      testID={testID}
      aria-label={a11yLabel(icon === 'close_1' ? 'close' : 'back')}
      iconStart={icon}
      iconStyle={{ fontSize: 24, color: Colors.text }}
      hitSlop={8}
      // On phones, the native header adds this margin itself.
      style={webProps({ marginLeft: 8 })}
      onPress={navigation.goBack}
    />
  )
}

const titled = (id: TextId, button: LeftButtonProps): NativeStackNavigationOptions => ({
  title: translate(id),
  headerTitleAlign: 'center',
  headerTitleStyle: { ...Fonts.weight500_18, color: Colors.text },
  headerShadowVisible: false,
  headerBackVisible: false,
  headerLeft: () => <LeftButton {...button} />
})

const Auth = () => (
  <Inner.Navigator initialRouteName="Login" screenLayout={guardedScreen}>
    <Inner.Screen
      name="Login"
      component={Login}
      options={titled('login_text', { icon: 'close_1', testID: 'login-navigation-button' })}
    />
    <Inner.Screen
      name="ForgotPassword"
      component={ForgotPassword}
      options={titled('forgot_your_password', {
        icon: 'chevron_left',
        testID: 'forgot-password-navigation-button'
      })}
    />
  </Inner.Navigator>
)

/** Navigator for agents who aren't signed in. */
export function AuthNavigator() {
  const container = useRef<NavigationContainerRef<SignInRoutes>>(null)
  useBackButton(container)
  useScreenCloseGuard(container)
  useScreenFocus(container)
  return (
    <NavigationContainer ref={container} theme={theme} documentTitle={{ enabled: false }}>
      <Outer.Navigator initialRouteName="Landing" screenOptions={{ headerShown: false }} screenLayout={guardedScreen}>
        <Outer.Screen name="Landing" component={Landing} />
        <Outer.Screen name="Auth" component={Auth} />
      </Outer.Navigator>
    </NavigationContainer>
  )
}
