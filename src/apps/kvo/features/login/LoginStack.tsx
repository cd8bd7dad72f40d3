import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { StatusBar } from 'react-native'
import {
  CUSTOMER_SUPPORT,
  FORGOT_PASSWORD,
  LOGIN,
  MESSAGE_US,
  MFA,
  YOUR_MESSAGE
} from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { LoginHeader } from './LoginHeader'
import { LoginScreen } from './LoginScreen'
import './loginTexts'
import type { LoginRoutes } from './routes'

const Stack = createNativeStackNavigator<LoginRoutes>()

/** Screens for agents who aren't signed in. All but the first screen are loaded lazily. */
export function LoginStack() {
  const { formatMessage } = useLocalize()
  const { loginStatusBarColor } = useTheme()
  const { appState } = useStore()
  // After the sign-in, clear what was typed on these screens.
  useEffect(
    () => () => {
      appState.loginDrafts = {}
    },
    [appState]
  )
  const titled = (id: TextId, ending = '') => ({ title: formatMessage({ id }) + ending })
  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={loginStatusBarColor} />
      <Stack.Navigator
        initialRouteName={LOGIN}
        screenLayout={guardedScreen}
        screenOptions={{ headerTransparent: true, header: props => <LoginHeader {...props} /> }}
      >
        <Stack.Screen name={LOGIN} component={LoginScreen} options={titled('login.sign_in')} />
        <Stack.Screen
          name={FORGOT_PASSWORD}
          getComponent={() =>
            (require('./ForgotPasswordScreen') as typeof import('./ForgotPasswordScreen')).ForgotPasswordScreen
          }
          options={titled('login.forgot_password', '?')}
        />
        <Stack.Screen
          name={MFA}
          getComponent={() => (require('./MFAScreen') as typeof import('./MFAScreen')).MFAScreen}
          options={titled('mfa.enter_otp_text')}
        />
        <Stack.Screen
          name={CUSTOMER_SUPPORT}
          getComponent={() =>
            (require('./CustomerSupportScreen') as typeof import('./CustomerSupportScreen')).CustomerSupportScreen
          }
          options={titled('login.customer_support')}
        />
        <Stack.Screen
          name={MESSAGE_US}
          getComponent={() => (require('./MessageUsScreen') as typeof import('./MessageUsScreen')).MessageUsScreen}
          options={titled('login.message_us')}
        />
        <Stack.Screen
          name={YOUR_MESSAGE}
          getComponent={() =>
            (require('./YourMessageScreen') as typeof import('./YourMessageScreen')).YourMessageScreen
          }
          options={titled('login.your_message')}
        />
      </Stack.Navigator>
    </>
  )
}
