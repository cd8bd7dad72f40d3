import type { NavigationState, PartialState } from '@react-navigation/native'
import { FEATURED_AGENT, HOME, LEADS, LIST, MAIN, MAIN_MODALS, MORE, TOOLS } from '../../base/constants/screenNames'

type State = PartialState<NavigationState>

const within = (name: string, state: State): State => ({ index: 0, routes: [{ name, state }] })

/** Returns a navigation state in which the given screen is open as the fifth main tab. */
const onFifthTab = (tab: string): State => {
  const tabs = { index: 4, routes: [HOME, LIST, FEATURED_AGENT, LEADS, tab].map(name => ({ name })) }
  return within(MAIN_MODALS, within(MAIN, within(MAIN, tabs)))
}

export const MoreScreenNavigationState = onFifthTab(MORE)
export const ToolsScreenNavigationState = onFifthTab(TOOLS)
