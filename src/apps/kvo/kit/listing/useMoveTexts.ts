import type { MoveTexts } from '@vimble/drag/movesContext'
import { useLocalize } from '../../base/contexts/useLocalize'

/** Returns the labels for moving items in a grid of photos, floor plans, videos or virtual tours. */
export function useMoveTexts(kind: 'photo' | 'floor_plan' | 'video' | 'virtual_tour'): MoveTexts {
  const { formatMessage } = useLocalize()
  return {
    item: number => formatMessage({ id: `media_tile.${kind}` }, { number }),
    earlier: formatMessage({ id: 'media_tile.move_earlier' }),
    later: formatMessage({ id: 'media_tile.move_later' }),
    place: (place, count) => formatMessage({ id: 'media_tile.place' }, { place, count })
  }
}
