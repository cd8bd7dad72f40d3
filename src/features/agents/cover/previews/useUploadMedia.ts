import type { AgentMediaForm } from '@service/media/MediaUpload'
import { useSave } from '../../frame/useSave'
import { replaceSlideshowAtoms } from '../saving/coverAtoms'

/** Replaces the whole cover with one photo or video. */
export function useUploadMedia(onSaved: () => void) {
  const save = useSave(replaceSlideshowAtoms, { onSaved })
  return { triggerUpload: (form: AgentMediaForm) => save({ uploadParamsList: [form] }) }
}
