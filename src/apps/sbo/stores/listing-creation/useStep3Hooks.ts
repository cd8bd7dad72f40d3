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

/** State of the step with the texts and the media. */
export function useStep3Hooks() {
  const [headline, setHeadline] = useState<string | null>(null)
  const [description, setDescription] = useState(noDescription)
  const [validatorErrMsg, setValidatorErrMsg] = useState(noMessages)
  const [rotatedMedia, setRotatedMedia] = useState<RotatedMedia>()
  const [modifiedEquirectangularImages, setModifiedEquirectangularImages] = useState<MediaItem[]>()
  const [pickCount, setPickCount] = useState(0)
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
      /** Validation messages from the service. Cleared when the text changes. */
      validatorErrMsg,
      setValidatorErrMsg,
      /** Whether photos are still being prepared or uploaded. */
      uploadingPhoto:
        pickCount > 0 ||
        [propertyPhotos, floorPlanPhotos, equirectangularImages].some(items =>
          items.some(({ status }) => status === UPLOAD_STATUS.uploading)
        ),
      /** Sets how many selections of photos the phone is still preparing. */
      setPickCount,
      /** Result of the image editor. The screen that uses it has to reset it. */
      rotatedMedia,
      setRotatedMedia,
      /** Photos edited in the 360° viewer. The screen that reads them has to reset them. */
      modifiedEquirectangularImages,
      setModifiedEquirectangularImages,
      propertyPhotos,
      setPropertyPhotos,
      /** Photos selected from the project's gallery. The screen that uses them has to reset them. */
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
      /** Whether the listing has the five photos that a premium listing needs. */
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
      pickCount,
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
