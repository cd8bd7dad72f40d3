import { getStateFromPath } from '@react-navigation/native'
import { hasScreen } from '../../base/navigation/openScreen'
import { CONFIG } from './CONFIG'
import { PREFIXES } from './PREFIXES'

/** The path as the site and the app share it. In browsers a link is a path already. */
function pathOf(link: string): string | undefined {
  if (link.startsWith('/')) return link
  const prefix = PREFIXES.find(each => link.startsWith(each) && /^([/?#]|$)/.test(link.slice(each.length)))
  return prefix && link.slice(prefix.length)
}

/** The screen that a link leads to, with its parameters, if the app has it. */
export function screenOfLink(link: string): { name: string; params?: object } | undefined {
  const path = pathOf(link)
  const route = path === undefined ? undefined : getStateFromPath(path, CONFIG)?.routes.at(-1)
  return route && hasScreen(route.name) ? { name: route.name, params: route.params } : undefined
}
