import { injectViewId } from '@platform/injectViewId'
import { BadgeCount, BadgeDot } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { useStore } from '../../stores/StoreProvider'

export type BadgeType = 'dot' | 'number'

interface TabBarBadgeProps {
  testId: string
  value?: number | string
  type?: BadgeType
}

/** Tells that something new waits behind a tab. */
export const TabBarBadge = observer(({ testId, value, type = 'number' }: TabBarBadgeProps) => {
  const { profile } = useStore()
  if (!value) return null
  // Corporate accounts have fewer tabs, and so wider ones.
  const shift = profile.profileData.isCorporateAccount ? 10 : 0
  const id = injectViewId(`${testId}-tabbar-badge`)
  return type === 'dot' ? (
    <BadgeDot {...id} style={{ position: 'absolute', top: 14, right: 24 + shift }} />
  ) : (
    <BadgeCount {...id} count={Number(value)} style={{ position: 'absolute', top: 10, right: 20 + shift }} />
  )
})
