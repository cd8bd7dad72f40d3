import { type Container, useFollowedLink } from '@core/navigation/useFollowedLink'
import { incomingLinks } from '@platform/incomingLinks'
import { useEffectEvent } from '@platform/useEffectEvent'
import { closeWindows } from '@vimble/front/windows'
import { useEffect, useLayoutEffect } from 'react'
import { deepLink, followLinks, receiveLink } from '../../base/links/deepLinks'
import { takeOpeningLink } from '../../base/links/openingLink'
import { openScreen } from '../../base/navigation/openScreen'
import type { RouteName } from '../../base/navigation/Routes'
import { screenOfLink } from './screenOfLink'

/** Opens the screens of links, those that start the app and those that arrive while it runs. */
export function useFollowLinks(container: Container): void {
  const followed = useFollowedLink(container)
  // Phones name a link once, maybe between the first picture and its effects.
  const receive = useEffectEvent((link: string | null) => {
    // One that leads nowhere closes no screen.
    if (!link || !screenOfLink(link)) return
    followed.keep()
    receiveLink(link)
  })
  const open = useEffectEvent((link: string) => {
    const screen = screenOfLink(link)
    if (!screen) return
    closeWindows()
    deepLink.updateLdmLink(link)
    openScreen(screen.name as RouteName, screen.params as never)
    followed.begin(screen.name)
  })
  useLayoutEffect(() => incomingLinks.observe(receive), [])
  useEffect(() => {
    let isOver = false
    const endFollowing = followLinks(open)
    void takeOpeningLink().then(link => isOver || receive(link))
    return () => {
      isOver = true
      endFollowing()
    }
  }, [])
}
