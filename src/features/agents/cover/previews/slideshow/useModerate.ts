import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef } from 'react'
import { isModerationEnabled } from '../../media/bgMediaConfig'
import { getItemDisplayUrl, isNewItem, type SlideshowItem } from '../../media/slideshowItems'
import { type ModerationStatus, moderateImagesRequestAction, moderateImagesStatusAtom } from '../../saving/coverAtoms'
import { toImageToModerate } from '../toImageToModerate'

const keyOf = ({ id }: SlideshowItem) => String(id)

/**
 * Moderates each new slide once. Slides added together are sent together. Stored slides have already passed moderation.
 */
export function useModerate(items: readonly SlideshowItem[]) {
  const statuses = useAtomValue(moderateImagesStatusAtom)
  const check = useSetAtom(moderateImagesRequestAction)
  const handled = useRef(new Set<string>())
  const isEnabled = isModerationEnabled('slideshow')

  useEffect(() => {
    if (!isEnabled) return
    const unchecked = items.filter(item => isNewItem(item) && !handled.current.has(keyOf(item)))
    for (const item of unchecked) handled.current.add(keyOf(item))
    check(unchecked.map(item => ({ key: keyOf(item), ...toImageToModerate(getItemDisplayUrl(item)) })))
  }, [items, isEnabled, check])

  const getModerationStatus = (item: SlideshowItem): ModerationStatus =>
    isEnabled && isNewItem(item) ? (statuses[keyOf(item)] ?? 'loading') : 'pass'
  const hasAny = (status: ModerationStatus) => items.some(item => getModerationStatus(item) === status)
  return { getModerationStatus, hasAnyLoading: hasAny('loading'), hasAnySuspended: hasAny('suspend') }
}
