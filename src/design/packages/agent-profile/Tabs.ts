/*
 * Builds the agentProfile tabs. Both the tabs and their background variant share one base with the
 * exported context and hook.
 */
import { createTabs } from '../../tabs/createTabs'
import { createTabsBackground } from '../../tabs/createTabsBackground'
import { createTabsBase } from '../../tabs/createTabsBase'
import { packages } from '../table'

const base = createTabsBase(packages.agentProfile)

export const { TabsContext, useTabs } = base
export const Tabs = createTabs(base)
export const { TabsBackground, TabItem } = createTabsBackground(base)
