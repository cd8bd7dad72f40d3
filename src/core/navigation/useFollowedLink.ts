import { incomingLinks } from '@platform/links/incomingLinks'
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
    /** Call this when a deep link has opened the screen with this name. */
    begin(name: string) {
      screen = name
      hasOpened = false
      forgetOnceLeft()
    },
    /** Call this when another deep link arrives, so that the page's URL, which already contains that link, is kept. */
    keep() {
      screen = undefined
    }
  }
}

/**
 * Removes a deep link from the page's URL once the agent has left the screen that the link opened. Otherwise, browsers
 * would open the link again after a reload.
 */
export function useFollowedLink(container: Container) {
  const [link] = useState(() => createFollowedLink(container))
  useEffect(() => container.current?.addListener('state', link.forgetOnceLeft), [container, link])
  return link
}
