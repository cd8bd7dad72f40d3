import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { bestEffort } from '@core/network/bestEffort'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { showAlert } from '../../base/dialogs/showAlert'
import { storeEarlyLinks } from '../../base/links/openingLink'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { readSignIn } from '../../base/sign-in/storedSignIn'
import { addTexts } from '../../base/texts/translate'
import type { UserRecord } from '../../base/user/UserRecord'
import { AuthNavigator } from '../../features/sign-in/AuthNavigator'
import { listen, POST_LOGIN_EVENT } from '../../features/sign-in/events'
import { StartFailed } from '../../features/sign-in/StartFailed'
import { texts } from '../../features/sign-in/texts'
import { Progress } from '../../kit/progress/Progress'
import { Colors } from '../../kit/styles/Colors'
import type { SignedInProps } from '../SignedInApp'
import { authenticate } from './authenticate'
import { CustomVersionChecker } from './CustomVersionChecker'
import { ensureSupportId } from './ensureSupportId'
import { FeatureToggle } from './FeatureToggle'
import { fetchLists, readLastLists } from './fetchLists'

addTexts(texts)

const Loading = () => <Progress style={styles.whole} />
const SignedInApp = lazyComponent(async () => (await import('../SignedInApp')).SignedInApp, Loading)
const ForceUpdate = lazyComponent(async () => (await import('./ForceUpdate')).ForceUpdate, Loading)

const ignore = () => undefined

/**
 * Loads the feature flags and reference lists. Falls back to the stored lists, so the app starts even if this fails.
 */
async function fetchFlagsAndLists(client: ApolloClient): Promise<Omit<SignedInProps, 'user'>> {
  const [lists, flags] = await Promise.all([
    bestEffort(fetchLists(client)),
    FeatureToggle().catch(ignore),
    SignedInApp.load().catch(ignore)
  ])
  return { flags, appData: lists ?? (await readLastLists()) }
}

type Outcome = 'outdated' | 'signed out' | SignedInProps

/** Checks whether this version is still supported, and who is signed in. */
async function start(client: ApolloClient): Promise<Outcome> {
  const check = CustomVersionChecker.unsupported()
  // Set the support ID before signing in. It identifies the user in crash reports until the agent's ID replaces it.
  await ensureSupportId()
  if (!(await readSignIn())) return (await check) ? 'outdated' : 'signed out'

  const alert: typeof showAlert = (...alertArguments) =>
    void check.then(isOutdated => isOutdated || showAlert(...alertArguments))
  const agent = authenticate(client, alert)
  const rest = fetchFlagsAndLists(client)
  // Prevent an unhandled rejection while the version check runs.
  agent.catch(ignore)
  if (await check) return 'outdated'
  const user = await agent
  return user ? { user, ...(await rest) } : 'signed out'
}

/** Starts the app, and then shows the sign-in screen, the signed-in app, a retry button or the forced update. */
export function Bootstrap() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [stage, setStage] = useState<'starting' | 'failed' | Outcome>('starting')

  const showOutcome = useEffectEvent((outcome: Promise<Outcome>) => {
    setStage('starting')
    ifLatest(outcome).then(setStage, () => setStage('failed'))
  })
  useEffect(() => showOutcome(start(client)), [client])
  useEffect(() => {
    const signInUser = async (user: UserRecord) => ({ user, ...(await fetchFlagsAndLists(client)) })
    return listen(POST_LOGIN_EVENT, user => showOutcome(signInUser(user)))
  }, [client])

  const isSignedIn = typeof stage === 'object'
  useLayoutEffect(() => (isSignedIn ? undefined : storeEarlyLinks()), [isSignedIn])

  if (stage === 'starting') return <Loading />
  if (stage === 'outdated') return <ForceUpdate />
  if (stage === 'signed out') return <AuthNavigator />
  if (stage === 'failed') return <StartFailed retry={() => showOutcome(start(client))} />
  return <SignedInApp {...stage} />
}

const styles = StyleSheet.create({ whole: { flex: 1, backgroundColor: Colors.white } })
