import { reportUnexpected } from '@core/results/ObservableUseCase'
import { MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { useAtomValue, useStore } from 'jotai'
import { useRef } from 'react'
import { loadingAtom, setLoadingAtom } from '../frame/loadingAtoms'
import { useSave } from '../frame/useSave'
import { useToast } from '../frame/useToast'
import { fileToUpload } from '../parts/pickedFiles'
import { FrameType } from '../person/FrameType'
import { agentIdAtom } from '../state/hostAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { FRAMED_PROFILE_FILENAME, FRAMED_PROFILE_MIME } from './generateFramedImageFile'
import { postNewAgentProfilePictureAtoms, updatePhotoAtoms } from './photoAtoms'
import { useGenerateFramedImage } from './useGenerateFramedImage'

/** Profile fields for each frame. */
const frames = {
  [FrameType.Default]: { frameColor: null, frameText: null },
  [FrameType.Teal]: { frameColor: 'teal', frameText: null },
  [FrameType.CallNow]: { frameColor: null, frameText: 'Call now' }
}

interface PhotoToSave {
  /** URI of the photo without a frame. */
  imageUri: string
  frameType: FrameType
  /** Called after a successful save. Defaults to going back. */
  onSaved?: () => void
}

/** Saves the photo with and without its frame, so that the agent can later put another frame around the original. */
export function useSavePhoto({ imageUri, frameType, onSaved }: PhotoToSave) {
  const t = useAgentsTranslation()
  const store = useStore()
  const agentId = useAtomValue(agentIdAtom)
  const { showError } = useToast()
  const { generate } = useGenerateFramedImage(imageUri, frameType)
  const update = useSave(updatePhotoAtoms, { onSaved })
  const photo = `${frameType} ${imageUri}`
  /** The last uploaded photo. If saving it fails, the next attempt doesn't upload it again. */
  const uploaded = useRef<{ photo: string; mediaId: number }>(undefined)
  const upload = useSave(postNewAgentProfilePictureAtoms, {
    successMessage: null,
    onSaved: ({ media }) => {
      uploaded.current = { photo, mediaId: media }
      update({ mediaId: media, ...frames[frameType] })
    }
  })

  return async (): Promise<void> => {
    if (store.get(loadingAtom).isLoading) return
    if (uploaded.current?.photo === photo) {
      update({ mediaId: uploaded.current.mediaId, ...frames[frameType] })
      return
    }
    store.set(setLoadingAtom, { isLoading: true, message: t('saving') })
    const files = await generate().catch(reportUnexpected)
    store.set(setLoadingAtom, false)
    if (!files) {
      showError({ title: t('failed_to_save'), message: t('photo_unreadable') })
      return
    }
    upload({
      ownerId: agentId,
      userId: Number(agentId),
      mediaType: MediaTypes.Image,
      caption: '',
      statusCode: StatusCodes.Act,
      mediaFile: fileToUpload(files.originalUri),
      ...(files.framedUri && {
        modifiedFile: { uri: files.framedUri, name: FRAMED_PROFILE_FILENAME, type: FRAMED_PROFILE_MIME }
      })
    })
  }
}
