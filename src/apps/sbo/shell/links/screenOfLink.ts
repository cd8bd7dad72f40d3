import { getStateFromPath } from '@react-navigation/native'
import { hasScreen } from '../../base/navigation/openScreen'
import { CONFIG } from './CONFIG'
import { PREFIXES } from './PREFIXES'

/** Returns the path of a link. In browsers, the link is already a path. */
function pathOf(link: string): string | undefined {
  if (link.startsWith('/')) return link
  const prefix = PREFIXES.find(each => link.startsWith(each) && /^([/?#]|$)/.test(link.slice(each.length)))
  return prefix && link.slice(prefix.length)
}

/** Returns the screen and params for a link, or undefined if the app has no such screen. */
export function screenOfLink(link: string): { name: string; params?: object } | undefined {
  const path = pathOf(link)
  const route = path === undefined ? undefined : getStateFromPath(path, CONFIG)?.routes.at(-1)
  return route && hasScreen(route.name) ? { name: route.name, params: route.params } : undefined
}
