import { incomingLinks } from '@platform/incomingLinks'
import { useEffect } from 'react'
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

/** Opens the screens of links, those that start the app and those that arrive while it runs. */
export function useFollowLinks(): void {
  useEffect(() => {
    let isOver = false
    // Links that lead nowhere close no screen.
    const receive = (link: string | null) => {
      if (!isOver && link && screenOfLink(link)) receiveLink(link)
    }
    const endFollowing = followLinks(open)
    const endObserving = incomingLinks.observe(receive)
    void takeOpeningLink().then(receive)
    return () => {
      isOver = true
      endObserving()
      endFollowing()
    }
  }, [])
}
