import { useBackButton } from '@core/navigation/useBackButton'
import { useScreenCloseGuard } from '@core/navigation/useScreenCloseGuard'
import { useScreenFocus } from '@core/navigation/useScreenFocus'
import { crashReports } from '@platform/vendors/crashReports'
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef
} from '@react-navigation/native'
import { type ReactNode, useEffect, useMemo, useRef } from 'react'
import { ROUTE_NAME_TO_ANALYTICS_SCREEN } from '../../base/constants/analyticsScreens'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { NavigationService } from '../../base/navigation/NavigationService'
import type { RouteName } from '../../base/navigation/Routes'
import { useTheme } from '../../kit/theme'

type Container = NavigationContainerRef<Record<string, object | undefined>>

interface TracableNativationControllerProps {
  initialState?: InitialState
  children: ReactNode
}

/** The app's navigation container. Reports every change of screen to analytics and crash reports. */
export function TracableNativationController({ initialState, children }: TracableNativationControllerProps) {
  const container = useRef<Container>(null)
  const current = useRef<string>(undefined)
  const { pageViewAnalytics } = useAnalytics()
  const { colors } = useTheme()
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      colors: { ...DefaultTheme.colors, background: colors.background, card: colors.surface }
    }),
    [colors]
  )

  useEffect(() => {
    NavigationService.setTopLevelNavigator(container.current)
    return () => NavigationService.setTopLevelNavigator(null)
  }, [])
  useBackButton(container)
  useScreenCloseGuard(container)
  useScreenFocus(container)

  const nameOfCurrent = () => container.current?.getCurrentRoute()?.name
  const follow = () => {
    const name = nameOfCurrent()
    if (name && name !== current.current) {
      crashReports.addBreadcrumb(`Screen: ${name}`)
      const screen = ROUTE_NAME_TO_ANALYTICS_SCREEN[name as RouteName]
      if (screen) pageViewAnalytics.sendPageView(screen)
    }
    current.current = name
  }
  return (
    <NavigationContainer
      ref={container}
      initialState={initialState}
      theme={theme}
      // The features shared with Sembrio open screens of the main tabs by name, from any screen.
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={() => {
        current.current = nameOfCurrent()
      }}
      onStateChange={follow}
    >
      {children}
    </NavigationContainer>
  )
}
