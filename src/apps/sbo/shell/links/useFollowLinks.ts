import { incomingLinks } from '@platform/incomingLinks'
import { useEffect, useLayoutEffect } from 'react'
import { deepLink, followLinks, receiveLink } from '../../base/links/deepLinks'
import { takeOpeningLink } from '../../base/links/openingLink'
import { openScreen } from '../../base/navigation/openScreen'
import type { RouteName } from '../../base/navigation/Routes'
import { screenOfLink } from './screenOfLink'

function open(link: string): void {
  const screen = screenOfLink(link)
  if (!screen) return
  deepLink.updateLdmLink(link)
  openScreen(screen.name as RouteName, screen.params as never)
}

/** Links that lead nowhere close no screen. */
function receive(link: string | null): void {
  if (link && screenOfLink(link)) receiveLink(link)
}

/** Opens the screens of links, those that start the app and those that arrive while it runs. */
export function useFollowLinks(): void {
  // Phones name a link once, maybe between the first picture and its effects.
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
