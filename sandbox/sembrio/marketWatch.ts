/*
 * Answers how many market-watch updates the signed-in agent hasn't read, from a map kept
 * separately for each world.
 */
import { createPerWorld } from '../createPerWorld'
import type { SchemaPart } from './SchemaPart'

/** Number of unread market-watch updates by agent ID. Defaults to two. */
export const unreadMarketWatch = createPerWorld(() => new Map<number, number>())

export const marketWatch: SchemaPart = {
  schema: `
    extend type Query { mwNotificationUnreadCount(getCount: Boolean): UnreadCount }
    type UnreadCount { count: Int, hasUnreadNotifications: Boolean }`,
  Query: {
    mwNotificationUnreadCount(_, c) {
      // A stored zero must survive, hence `??`: with `||` it would turn into two again.
      const count = unreadMarketWatch(c.var.world).get(c.var.agent.id) ?? 2
      return { count, hasUnreadNotifications: count > 0 }
    }
  }
}
