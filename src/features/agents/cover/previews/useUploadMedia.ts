import type { AgentMediaForm } from '@service/media/MediaUpload'
import { useSave } from '../../frame/useSave'
import { deleteThenUploadAtoms } from '../saving/coverAtoms'

/** Puts one photo or film in the place of the whole cover. */
export function useUploadMedia(onSaved: () => void) {
  const save = useSave(deleteThenUploadAtoms, { onSaved })
  return { triggerUpload: (medium: AgentMediaForm) => save({ uploadParamsList: [medium] }) }
}
