export { Badge, BadgeCount, BadgeDot, BadgeSmall, useBadge, useBadgeSmall } from '../shared-features/Badge'
