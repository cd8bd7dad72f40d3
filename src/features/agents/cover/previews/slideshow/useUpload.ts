import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { useStore } from 'jotai'
import { useSave } from '../../../frame/useSave'
import { agentIdAtom } from '../../../state/hostAtoms'
import { getItemDisplayUrl, isExistingItem, isNewItem } from '../../media/slideshowItems'
import { visibleItemsAtom } from '../../preview-state/slideshowPreviewAtoms'
import { replaceSlideshowAtoms } from '../../saving/coverAtoms'
import { buildCropParams, buildUploadParams } from '../coverForms'

/**
 * Returns the function that saves the visible slides as the cover. `medias` is the cover from when the screen opened.
 */
export function useUpload(medias: readonly CoverMedia[], onSaved: () => void) {
  const store = useStore()
  const save = useSave(replaceSlideshowAtoms, { onSaved })
  return () => {
    const agentId = store.get(agentIdAtom)
    const items = store.get(visibleItemsAtom)
    const stored = items.filter(isExistingItem)
    save({
      uploadParamsList: items.filter(isNewItem).map(item => buildUploadParams(item, agentId)),
      existingMedia: medias.filter(({ mediaId }) => stored.some(({ id }) => id === mediaId)),
      originalMedia: medias,
      crops: stored
        .filter(({ isCropped }) => isCropped)
        .map(item => buildCropParams(item.id, getItemDisplayUrl(item), agentId))
    })
  }
}
