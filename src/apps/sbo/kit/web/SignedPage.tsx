import { settings } from '@platform/build/settings'
import { networkState } from '@platform/network/networkState'
import { keepTemporaryCookies, setTemporaryCookies } from '@platform/web-pages/cookies'
import { foreignHost } from '@platform/web-pages/pageOrigin'
import { useLoadingCover } from '@platform/web-pages/useLoadingCover'
import { WebPage } from '@platform/web-pages/WebPage'
import type { PhonePage, WebPageHandle } from '@platform/web-pages/WebPageProps'
import { useIsFocused } from '@react-navigation/native'
import { type Ref, useEffect, useState } from 'react'
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Urls } from '../../base/addresses/urls'
import { useAppContext } from '../../base/app-context/AppContext'
import { Application } from '../../base/services/Application'
import { CrashReporter } from '../../base/services/CrashReporter'
import { readSignIn, sharedSignIn } from '../../base/sign-in/storedSignIn'
import { translate } from '../../base/texts/translate'
import { ErrorView } from '../message/ErrorView'
import { Progress } from '../progress/Progress'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

export interface SignedPageProps {
  address: string
  /** Title for screen readers. */
  title: string
  onMessage?: (message: string) => void
  /** Called when the page gets the focus or, on phones, when the keyboard opens, because the agent may start typing. */
  onTyping?: () => void
  /** Called once the page can receive messages. */
  onLoad?: () => void
  /** Called when the page fails to load. The agent sees a retry button. */
  onError?: () => void
  phone?: PhonePage
  style?: StyleProp<ViewStyle>
  ref?: Ref<WebPageHandle>
}

const basicAuthCredential = Application.isInternal ? settings.sembrioWebCredentials : undefined

function isOn(address: string, site: string): boolean {
  try {
    return new URL(address).origin === new URL(site).origin
  } catch {
    return false
  }
}

/** Returns whether the URL belongs to one of the app's own sites. */
const isOwnSite = (address: string, urls: Urls) => Object.values(urls).some(url => isOn(address, url))

/** Sets the sign-in cookies for Sembrio's website. No other site gets them. */
async function setSignInCookies(site: string, isOpen: () => boolean): Promise<void> {
  const { cookies = {} } = (await readSignIn()) ?? {}
  if (isOpen()) await setTemporaryCookies(site, cookies as Record<string, string>)
}

/** Shows a web page in the app. On Sembrio's site, the agent is signed in. */
export function SignedPage({
  address,
  title,
  onMessage,
  onTyping,
  onLoad,
  onError,
  phone,
  style,
  ref
}: SignedPageProps) {
  const { urls } = useAppContext()
  const { consumerWeb } = urls
  const isOwn = isOn(address, consumerWeb)
  const isFocused = useIsFocused()
  const [attempt, setAttempt] = useState(0)
  const [areCookiesSet, setCookiesSet] = useState(Platform.OS === 'web')
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [otherSite, setOtherSite] = useState<string>()

  useEffect(() => {
    if (Platform.OS === 'web') return
    if (!isOwn) return setCookiesSet(true)
    let isOpen = true
    const release = keepTemporaryCookies()
    // Update the cookies after each token refresh: it invalidates the old tokens, and a page can stay open for days.
    const tokenChanges = sharedSignIn()
      .observe()
      .subscribe(() =>
        setSignInCookies(consumerWeb, () => isOpen)
          .catch(CrashReporter.reportHandledException)
          .finally(() => setCookiesSet(true))
      )
    return () => {
      isOpen = false
      tokenChanges.unsubscribe()
      release()
    }
  }, [isOwn, consumerWeb])

  useLoadingCover(areCookiesSet && state === 'loading', () => setState('shown'))

  const fail = () => {
    setState('failed')
    onError?.()
  }
  async function finishLoading() {
    // Browsers also fire `load` for their own error page.
    if (Platform.OS === 'web' && (await networkState.fetch()).isConnected === false) return fail()
    setState('shown')
    onLoad?.()
  }
  const retry = () => {
    setState('loading')
    setAttempt(attempt + 1)
  }
  if (state === 'failed')
    return (
      <ErrorView title={translate('error_title')} actionLabel={translate('try_again')} action={retry} style={style} />
    )
  return (
    <View style={[styles.page, style]}>
      {otherSite ? <Text style={styles.otherSite}>{otherSite}</Text> : null}
      {areCookiesSet ? (
        <WebPage
          key={attempt}
          ref={ref}
          source={{ uri: address }}
          title={title}
          onMessage={onMessage}
          onTyping={onTyping}
          onLoad={finishLoading}
          onError={fail}
          handlesBackButton={isFocused}
          phone={{
            basicAuthCredential: isOwn ? basicAuthCredential : undefined,
            sharedCookiesEnabled: true,
            opensInThisView: page => isOwnSite(page, urls),
            onNavigate: page => setOtherSite(foreignHost(page, address, own => isOwnSite(own, urls))),
            ...phone
          }}
          style={styles.page}
        />
      ) : null}
      {state === 'loading' ? <Progress style={styles.cover} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  otherSite: { ...Fonts.weight500_14, padding: 8, textAlign: 'center', color: Colors.text02 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white, pointerEvents: 'none' }
})
