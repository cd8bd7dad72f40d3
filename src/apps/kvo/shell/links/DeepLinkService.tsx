import { useFollowedLink } from '@core/navigation/useFollowedLink'
import { incomingLinks } from '@platform/links/incomingLinks'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'
import { isAutomationLink } from './automation'
import { isDynamicLink } from './knownHosts'
import { saveLink, takeSavedLink } from './savedLink'
import type { Link } from './UI'
import { useAuth } from './useAuth'
import { useFollowLink } from './useFollowLink'

/** Whether the agent is signed in, the home screen is mounted, and feature flags have loaded, at least from a cache. */
const isReady = ({ auth, features, dashboard }: AppStore) =>
  auth.isLoggedIn && !features.isFirstLoad && dashboard.isDashboardMounted

/** Works like a ref to the navigator. Always set, because links are only handled after the navigator has rendered. */
const navigationRef = {
  get current() {
    return NavigationService.getNavigatorRef() as NavigationContainerRef<ParamListBase> | null
  }
}

/** How long a link may take to open all its screens, such as the list of leads and then a lead, in ms. */
const openingTime = 2000

/** Follows dynamic links. Those that arrive before the sign-in are dropped. */
function FirebaseDynamicLinks() {
  const { auth } = useStore()
  const { loginIfNeeded } = useAuth()
  const followLink = useFollowLink()

  const receive = useEffectEvent(async (link: Link) => {
    const wasSignedIn = auth.isLoggedIn
    await loginIfNeeded(link)
    if (wasSignedIn) followLink(link, false)
  })
  useEffect(
    () =>
      incomingLinks.observe(url => {
        if (isDynamicLink(url)) void receive({ url })
      }),
    []
  )
  return null
}

/** Follows all links except dynamic links. Links that arrive too early are saved until they can be followed. */
const DeepLinks = observer(function DeepLinks({ initialDeepLink }: { initialDeepLink?: Link | null }) {
  const store = useStore()
  const { loginIfNeeded } = useAuth()
  const followLink = useFollowLink()
  const followedLink = useFollowedLink(navigationRef)
  const pending = useRef<Link | null>(null)
  const { appState } = store
  const [wasHandled] = useState(appState.wasOpeningLinkDone)
  const { isDashboardMounted } = store.dashboard
  const { isLoggedIn } = store.auth
  const wasLoggedIn = useRef(isLoggedIn)
  const canFollow = isReady(store)

  const takePending = useEffectEvent(() => {
    const link = pending.current
    pending.current = null
    appState.isOpeningLinkDone = true
    incomingLinks.markInitialLinkHandled()
    return link
  })
  const follow = (link: Link) => {
    followLink(link, true)
    setTimeout(() => {
      const screen = navigationRef.current?.getCurrentRoute()
      if (screen) followedLink.begin(screen.name)
    }, openingTime)
  }
  const followSaved = useEffectEvent(async () => {
    const link = await takeSavedLink(store.auth.data?.user.agentId)
    if (link) follow(link)
  })
  const receive = useEffectEvent(async (link: Link) => {
    followedLink.keep()
    const couldFollow = isReady(store)
    await loginIfNeeded(link)
    if (couldFollow) follow(link)
    else if (!isAutomationLink(link.url)) {
      await saveLink(link, store.auth.data?.user.agentId)
      if (isReady(store)) await followSaved()
    }
  })

  useEffect(() => {
    appState.isOpeningLinkDone = wasHandled
    appState.wasOpeningLinkDone = false
  }, [appState, wasHandled])
  useEffect(() => {
    if (initialDeepLink && !wasHandled) pending.current = initialDeepLink
  }, [initialDeepLink, wasHandled])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new opening link replaces the pending one
  useEffect(() => {
    if (!isDashboardMounted) return undefined
    const timer = setTimeout(() => {
      const link = takePending()
      if (link) void receive(link)
    }, 1000)
    return () => clearTimeout(timer)
  }, [isDashboardMounted, initialDeepLink])
  useEffect(
    () =>
      incomingLinks.observe(url => {
        if (isDynamicLink(url)) return
        // Drop the pending link: the agent now wants to go elsewhere.
        takePending()
        void receive({ url })
      }),
    []
  )
  useEffect(() => {
    if (canFollow) void followSaved()
  }, [canFollow])
  useEffect(() => {
    // After a sign-out, forget the link, so that it doesn't open for the next agent. Keep a link that is still pending.
    if (wasLoggedIn.current && !isLoggedIn && !pending.current) incomingLinks.clearLink()
    wasLoggedIn.current = isLoggedIn
  }, [isLoggedIn])
  return null
})

/** Renders the app once the link that opened it is known, and follows links that arrive later. */
function DLNav({ renderApp }: { renderApp: () => ReactNode }) {
  const [isKnown, setKnown] = useState(false)
  const followLink = useFollowLink()
  const receive = useEffectEvent((url: string) => followLink({ url }, false))

  useEffect(() => {
    const onKnown = () => setKnown(true)
    incomingLinks.getInitialLink().then(onKnown, onKnown)
    return incomingLinks.observe(url => receive(url))
  }, [])
  return isKnown ? renderApp() : null
}

/** Components that receive links. The build decides which of them are mounted. */
export const DeepLinkService = { FirebaseDynamicLinks, DeepLinks, DLNav }
