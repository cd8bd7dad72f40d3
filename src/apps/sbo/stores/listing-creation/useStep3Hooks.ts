import { useCallback, useMemo, useState } from 'react'
import { emptyVideo, type GalleryPhoto, type MediaItem, type RotatedMedia, UPLOAD_STATUS } from './ListingMedia'

interface ValidatorMessages {
  headline: string | null
  descEn: string | null
  descMy: string | null
  freeTextTownship: string | null
}

const noMessages: ValidatorMessages = { headline: null, descEn: null, descMy: null, freeTextTownship: null }
const noDescription = { en_GB: null as string | null, ms_MY: null as string | null }

/** What the listing says, and its pictures. */
export function useStep3Hooks() {
  const [headline, setHeadline] = useState<string | null>(null)
  const [description, setDescription] = useState(noDescription)
  const [validatorErrMsg, setValidatorErrMsg] = useState(noMessages)
  const [rotatedMedia, setRotatedMedia] = useState<RotatedMedia>()
  const [modifiedEquirectangularImages, setModifiedEquirectangularImages] = useState<MediaItem[]>()
  const [isPicking, setIsPicking] = useState(false)
  const [propertyPhotos, setPropertyPhotos] = useState<MediaItem[]>([])
  const [photoGalleryImages, setPhotoGalleryImages] = useState<GalleryPhoto[]>([])
  const [floorPlanPhotos, setFloorPlanPhotos] = useState<MediaItem[]>([])
  const [equirectangularImages, setEquirectangularImages] = useState<MediaItem[]>([])
  const [enableLiveTour, setEnableLiveTour] = useState(false)
  const [videoObject, setVideoObject] = useState(emptyVideo)
  const [sufficientPremiumImages, setSufficientPremiumImages] = useState(false)

  const clearStep3State = useCallback(() => {
    setHeadline(null)
    setDescription(noDescription)
    setValidatorErrMsg(noMessages)
    setModifiedEquirectangularImages(undefined)
    setPropertyPhotos([])
    setPhotoGalleryImages([])
    setFloorPlanPhotos([])
    setEquirectangularImages([])
    setEnableLiveTour(false)
    setVideoObject(emptyVideo)
  }, [])

  return useMemo(
    () => ({
      headline,
      setHeadline,
      description,
      setDescription,
      /** What the service has against a text, until it is another one. */
      validatorErrMsg,
      setValidatorErrMsg,
      /** Some pictures are still to come. */
      uploadingPhoto:
        isPicking ||
        [propertyPhotos, floorPlanPhotos, equirectangularImages].some(items =>
          items.some(({ status }) => status === UPLOAD_STATUS.uploading)
        ),
      /** The phone prepares what the agent has chosen. */
      setIsPicking,
      /** From the image editor. Whoever takes it puts it away. */
      rotatedMedia,
      setRotatedMedia,
      /** The same from the player of 360° pictures. */
      modifiedEquirectangularImages,
      setModifiedEquirectangularImages,
      propertyPhotos,
      setPropertyPhotos,
      /** The same from the project's library. */
      photoGalleryImages,
      setPhotoGalleryImages,
      floorPlanPhotos,
      setFloorPlanPhotos,
      equirectangularImages,
      setEquirectangularImages,
      enableLiveTour,
      setEnableLiveTour,
      videoObject,
      setVideoObject,
      /** The listing has the five photos that a premium one needs. */
      sufficientPremiumImages,
      setSufficientPremiumImages,
      clearStep3State
    }),
    [
      headline,
      description,
      validatorErrMsg,
      rotatedMedia,
      modifiedEquirectangularImages,
      isPicking,
      propertyPhotos,
      photoGalleryImages,
      floorPlanPhotos,
      equirectangularImages,
      enableLiveTour,
      videoObject,
      sufficientPremiumImages,
      clearStep3State
    ]
  )
}
