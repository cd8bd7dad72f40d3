import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect } from 'react'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import { Header } from '../../kit/header/Header'
import { RootView } from '../../kit/RootView'
import { WebView } from '../../kit/web/WebView'

interface PageScreenProps {
  title: string
  testId: string
  address: string
  /** Name of the screen in analytics. */
  screen: keyof typeof AnalyticsString.screen
  /** Shows a close button instead of the back arrow. */
  hasCloseButton?: boolean
  headerRight?: ReactNode
}

/** Shows a page of Sembrio's website in place of the tabs. */
export function PageScreen({ title, testId, address, screen, hasCloseButton = false, headerRight }: PageScreenProps) {
  const navigation = useNavigation()
  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen[screen]), [screen])

  const close = hasCloseButton && { headerLeftIcon: 'close' as const, headerLeftOnPress: navigation.goBack }
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} title={title} testId={testId} headerRight={headerRight} {...close} />
      <WebView urlString={address} title={title} />
    </RootView>
  )
}
