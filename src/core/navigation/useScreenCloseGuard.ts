import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native'
import { closeGuard } from '@vimble/front/closeGuard'
import { type RefObject, useEffect } from 'react'

type State = NavigationState | PartialState<NavigationState>

const containsRoute = ({ routes }: State, key: string): boolean =>
  routes.some(route => route.key === key || (route.state !== undefined && containsRoute(route.state, key)))

/** When a screen closes, ignores the second of two quick presses, which would hit the screen below. */
export function useScreenCloseGuard(container: RefObject<NavigationContainerRef<ParamListBase> | null>) {
  useEffect(() => {
    let openKey = container.current?.getCurrentRoute()?.key
    return container.current?.addListener('state', ({ data: { state } }) => {
      if (openKey && state && !containsRoute(state, openKey)) closeGuard.begin()
      openKey = container.current?.getCurrentRoute()?.key
    })
  }, [container])
}
