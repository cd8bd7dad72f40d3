import { useReturnToApp } from '@platform/app/useReturnToApp'
import { injectViewId } from '@platform/react/injectViewId'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { useCallback, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Loader } from '../../kit/Loader'
import { useThrottle } from '../../kit/press/useThrottle'
import { LXSUserContext } from './LXSUserContext'
import { RecommendedModules } from './modules/RecommendedModules'
import { RECOMMENDED_MODULES } from './modules/recommendations'
import { SubscribedModules } from './modules/SubscribedModules'
import { createUrlSearchParamsString, selectModulesSearchParams } from './sign-in/searchParams'
import { useAuthenticateUser } from './sign-in/useAuthenticateUser'
import { LxsSegmentActions, useLXSSegment } from './sign-in/useLXSSegment'
import { useOpenLinkWithToken } from './sign-in/useOpenLinkWithToken'
import { useSubscribedModules } from './sign-in/useSubscribedModules'
import { Teaser } from './Teaser'
import { ErrorView } from './widgets/ErrorView'
import { Faq } from './widgets/Faq'
import { HEGWidget } from './widgets/HEGWidget'
import { Promo } from './widgets/Promo'

/** Entry screen for the market-data site Lexmire. Its sections depend on the modules that the agent has. */
export function Lexmire() {
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const signIn = useAuthenticateUser()
  const { isLoading, isError, hegWidgetData, lxsUser, haveActivePackage, isSelfServeDisabled } = signIn
  const { subscribedModules, getSubscribedModules } = useSubscribedModules()
  const { openLinkWithToken } = useOpenLinkWithToken()
  const { LXSSegmentEvent } = useLXSSegment()
  const throttle = useThrottle()

  const authenticate = () => void signIn.authenticateUser(getSubscribedModules)
  const openHub = useEffectEvent(() => {
    authenticate()
    LXSSegmentEvent(LxsSegmentActions.ToOpenLexmireScreenInDorvelle)
  })
  // Load before the first paint: otherwise, the hub would briefly look as if the agent had no modules.
  useLayoutEffect(() => openHub(), [])
  // Agents subscribe to modules in the browser, so reload on return.
  const reload = useEffectEvent(() => {
    if (!isLoading && !isError) void signIn.authenticateUser(getSubscribedModules, true)
  })
  useReturnToApp(useCallback(() => reload(), []))

  const subscribe = () =>
    throttle(() => {
      LXSSegmentEvent(LxsSegmentActions.HeadToPickYourOwnModules)
      openLinkWithToken(`/select-module?${createUrlSearchParamsString(selectModulesSearchParams)}`)
    })

  if (isLoading || isError) {
    return (
      <Surface backgroundColor="surface" style={[styles.page, styles.centred]}>
        {isLoading ? <Loader /> : <ErrorView onRefresh={authenticate} />}
      </Surface>
    )
  }
  const owned = new Set(subscribedModules.map(({ title }) => title))
  const recommended = RECOMMENDED_MODULES.filter(({ title }) => !owned.has(title)).slice(0, 3)
  return (
    <LXSUserContext value={lxsUser}>
      <Surface backgroundColor="surface" style={styles.page}>
        <ScrollView
          {...injectViewId('main-layout')}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          {hegWidgetData && (
            <View style={{ padding: spacing('x4') }}>
              <HEGWidget hegWidgetData={hegWidgetData} isSelfServeDisabled={isSelfServeDisabled} />
            </View>
          )}
          <Promo />
          {subscribedModules.length > 0 && (
            <SubscribedModules
              subscribedModules={subscribedModules}
              isSelfServeDisabled={isSelfServeDisabled}
              onSubscribeMore={subscribe}
            />
          )}
          {!isSelfServeDisabled && recommended.length > 0 && (
            <RecommendedModules recommendedModules={recommended} onSubscribeMore={subscribe} />
          )}
          {!isSelfServeDisabled && !haveActivePackage && <Teaser />}
          {!isSelfServeDisabled && <Faq />}
        </ScrollView>
      </Surface>
    </LXSUserContext>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, centred: { alignItems: 'center', justifyContent: 'center' } })
