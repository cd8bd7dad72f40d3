import { incomingLinks } from '@platform/incomingLinks'
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { type RefObject, useEffect, useState } from 'react'

export type Container = RefObject<NavigationContainerRef<ParamListBase> | null>

function createFollowedLink(container: Container) {
  let screen: string | undefined
  let isThere = false
  const look = () => {
    if (!screen) return
    if (container.current?.getCurrentRoute()?.name === screen) isThere = true
    else if (isThere) {
      screen = undefined
      incomingLinks.forget()
    }
  }
  return {
    look,
    /** The link has opened this screen. */
    begin(name: string) {
      screen = name
      isThere = false
      look()
    },
    /** Another link stands in the address already, and is yet to be followed. */
    keep() {
      screen = undefined
    }
  }
}

/**
 * A browser keeps a link in the page's address, and would follow it again whenever the page is loaded. It is done with
 * once the agent has left its screen.
 */
export function useFollowedLink(container: Container) {
  const [link] = useState(() => createFollowedLink(container))
  useEffect(() => container.current?.addListener('state', link.look), [container, link])
  return link
}
