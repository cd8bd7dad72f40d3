/*
 * Builds the kelvaro badges. The regular badge, the small one and the count and dot marks share
 * one base, so they take the same package.
 */
import { createBadge } from '../../badge/createBadge'
import { createBadgeBase } from '../../badge/createBadgeBase'
import { createBadgeMarks } from '../../badge/createBadgeMarks'
import { createBadgeSmall } from '../../badge/createBadgeSmall'
import { packages } from '../table'

const base = createBadgeBase(packages.kelvaro)

export const { Badge, useBadge } = createBadge(base)
export const { BadgeSmall, useBadgeSmall } = createBadgeSmall(base)
export const { BadgeCount, BadgeDot } = createBadgeMarks(base)
