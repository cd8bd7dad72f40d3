import { FEATURED_AGENT, HOME, LEADS, LIST, MORE, TOOLS } from '../../base/constants/screenNames'
import type { Tab } from '../../kit/Feature'
import { mergeFeatureTables } from '../signedIn'

const order = [HOME, LIST, FEATURED_AGENT, LEADS, MORE, TOOLS] as const
const found: Partial<Record<string, Tab>> = mergeFeatureTables('tabs')

/** The tabs of the main navigation, from left to right. */
export const tabs = order.flatMap(name => {
  const tab = found[name]
  return tab ? [{ name, ...tab }] : []
})
