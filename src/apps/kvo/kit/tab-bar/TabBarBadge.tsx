import { injectViewId } from '@platform/react/injectViewId'
import { BadgeCount, BadgeDot } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'

export type BadgeType = 'dot' | 'number'

interface TabBarBadgeProps {
  testId: string
  value?: number | string
  type?: BadgeType
}

/** Places the badge next to the icon, which is always in the middle of the tab. */
const besideIcon = { position: 'absolute', left: '50%', marginLeft: 4 } as const

/** Badge for new content in a tab. */
export const TabBarBadge = observer(({ testId, value, type = 'number' }: TabBarBadgeProps) => {
  if (!value) return null
  const id = injectViewId(`${testId}-tabbar-badge`)
  return type === 'dot' ? (
    <BadgeDot {...id} style={{ ...besideIcon, top: 14 }} />
  ) : (
    <BadgeCount {...id} count={Number(value)} style={{ ...besideIcon, top: 10 }} />
  )
})
