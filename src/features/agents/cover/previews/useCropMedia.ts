import { useAtomValue } from 'jotai'
import { useSave } from '../../frame/useSave'
import { agentIdAtom } from '../../state/hostAtoms'
import { cropAgentMediaAtoms } from '../saving/coverAtoms'
import { buildCropParams } from './coverForms'

/** Saves a new crop of a stored photo. */
export function useCropMedia(onSaved: () => void) {
  const agentId = useAtomValue(agentIdAtom)
  const save = useSave(cropAgentMediaAtoms, { onSaved })
  return {
    triggerCrop: ({ mediaId, modifiedFileUri }: { mediaId: number; modifiedFileUri: string }) =>
      save(buildCropParams(mediaId, modifiedFileUri, agentId))
  }
}
