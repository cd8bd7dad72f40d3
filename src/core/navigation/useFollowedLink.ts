import { incomingLinks } from '@platform/incomingLinks'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect, useState } from 'react'

export type Container = RefObject<NavigationContainerRef<ParamListBase> | null>

function createFollowedLink(container: Container) {
  let screen: string | undefined
  let hasOpened = false
  const forgetOnceLeft = () => {
    if (!screen) return
    if (container.current?.getCurrentRoute()?.name === screen) hasOpened = true
    else if (hasOpened) {
      screen = undefined
      incomingLinks.clearLink()
    }
  }
  return {
    forgetOnceLeft,
    /** Call this when the link has opened its screen. */
    begin(name: string) {
      screen = name
      hasOpened = false
      forgetOnceLeft()
    },
    /** Call this when the address already contains another link that still has to be followed. */
    keep() {
      screen = undefined
    }
  }
}

/**
 * Browsers keep a link in the page's address, and would follow it again after a reload. This hook removes the link once
 * the agent has left its screen.
 */
export function useFollowedLink(container: Container) {
  const [link] = useState(() => createFollowedLink(container))
  useEffect(() => container.current?.addListener('state', link.forgetOnceLeft), [container, link])
  return link
}
