import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { messaging } from '@platform/vendors/messaging'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { useAppContext } from '../../base/app-context/AppContext'
import { toClientError } from '../../base/graphql/ClientError'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { Application } from '../../base/services/Application'
import type { TokenMap } from '../../base/sign-in/Authenticator'
import { storeSignIn } from '../../base/sign-in/storedSignIn'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { translate } from '../../base/texts/translate'
import { USER_QUERY } from '../../base/user/USER_QUERY'
import { Button } from '../../kit/button/Button'
import { DeveloperRegister } from '../../kit/developer/DeveloperRegister'
import { IMAGES } from '../../kit/images/IMAGES'
import { Image } from '../../kit/images/Image'
import { ExpiredAccount } from '../../kit/message/ExpiredAccount'
import { Progress } from '../../kit/progress/Progress'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { listen, ON_LOGIN_SUCCESS_EVENT } from './events'
import { onFetchUserError } from './onFetchUserError'
import { onFetchUserSuccess } from './onFetchUserSuccess'
import type { LandingNavigation } from './routes'
import { StartFailed } from './StartFailed'

/**
 * Returns whether the last sign-in has expired. This is stored until the next sign-in, because the app reloads as soon
 * as a sign-in expires.
 */
function useHasSignInExpired() {
  const [hasSignInExpired, setSignInExpired] = useState(false)
  useEffect(() => {
    const read = async () => setSignInExpired(!!(await records.getItem(KEY.signInHasEnded)))
    read().catch(() => undefined)
  }, [])
  return [hasSignInExpired, setSignInExpired] as const
}

type Stage = 'welcome' | 'loading' | 'expired' | 'failed'

/** The first screen for agents who aren't signed in. After a login, checks whether the agent may use the app. */
export function Landing() {
  const client = useApolloClient()
  const { auth } = useAppContext().urls
  const navigation = useNavigation<LandingNavigation>()
  const ifLatest = useLatestRequest()
  const [stage, setStage] = useState<Stage>('welcome')
  const [hasSignInExpired, setSignInExpired] = useHasSignInExpired()

  async function fetchUser(tokens?: TokenMap) {
    setStage('loading')
    try {
      if (tokens) await ifLatest(storeSignIn(tokens))
      const { data } = await ifLatest(client.query({ query: USER_QUERY, fetchPolicy: 'no-cache' }))
      if (!data?.viewer) return setStage('failed')
      const address = auth.replace('$currentLanguage', translate('language_code').replace('-', '_'))
      await onFetchUserSuccess({ viewer: data.viewer }, address)
      setStage('welcome')
    } catch (error) {
      // Show no error, because the sign-in has expired and the app is about to reload.
      if (toClientError(error).networkError?.statusCode === 401) return setStage('welcome')
      let isExpired = false
      const isRejected = await onFetchUserError(error, expired => {
        isExpired = expired
      })
      if (isRejected) setStage(isExpired ? 'expired' : 'welcome')
      else setStage('failed')
    }
  }

  const handleLogin = useEffectEvent((tokens: TokenMap) => {
    // Close the login screen, which would hide the reason for a rejection.
    navigation.popTo('Landing')
    setSignInExpired(false)
    void fetchUser(tokens)
  })
  useEffect(() => listen(ON_LOGIN_SUCCESS_EVENT, handleLogin), [])
  useEffect(() => {
    messaging.requestPushPermission().catch(() => undefined)
    Application.onJSBootstrapped()
  }, [])

  const logIn = () => {
    Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.login)
    navigation.navigate('Auth')
  }

  if (stage === 'loading') return <Progress style={styles.whole} />
  if (stage === 'expired') {
    return <ExpiredAccount triggerForceLogout={false} onPressBack={() => setStage('welcome')} />
  }
  if (stage === 'failed') return <StartFailed retry={() => void fetchUser()} />
  return (
    <RootView enforcedTopInset enforcedBottomInset>
      <ScrollView contentContainerStyle={styles.content}>
        <Image alt={Application.appName} source={IMAGES.brandingLogo} style={styles.logo} />
        <Image source={IMAGES.landing} style={styles.picture} />
        <Text style={styles.subtitle}>{translate(hasSignInExpired ? 'login_has_ended' : 'login_subtitle')}</Text>
        <Button.Contained testID="login-button" title={translate('login')} onPress={logIn} style={styles.button} />
        {Application.isInternal ? <AutomationButton /> : null}
        <View style={styles.version}>
          <DeveloperRegister>
            <Text style={styles.versionText}>
              {`${translate('version_template', { version: Application.version })}(${Application.build})${Application.versionSuffix}`}
            </Text>
          </DeveloperRegister>
        </View>
      </ScrollView>
    </RootView>
  )
}

/** A hidden button for automated tests. */
const AutomationButton = () => (
  <Button
    testID="enable-automation-button"
    aria-hidden
    tabIndex={-1}
    onPress={() => void records.setItem(KEY.isAutomationTest, true)}
  />
)

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', paddingTop: 32 },
  logo: { width: 139, height: 34 },
  picture: { width: '100%', maxWidth: 480, aspectRatio: 4 / 3, marginVertical: 24 },
  subtitle: { ...Fonts.weight300_18, lineHeight: 26, paddingHorizontal: 24, textAlign: 'center', color: Colors.text },
  button: { width: '90%', maxWidth: 432, marginTop: 24 },
  version: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 16 },
  versionText: { ...Fonts.weight300_12, textAlign: 'center', color: Colors.text02 }
})
