import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { localize } from '../../../base/formats/localize'
import { TempStore } from '../../../base/quotes/TempStore'
import { translate } from '../../../base/texts/translate'
import { Divider } from '../../../kit/Divider'
import { useListingsCreation, useListingsCreationNow } from '../../../stores/listing-creation/useListingsCreation'
import { hasPremiumPhotos, isPremium } from '../../upgrade/offers'
import type { StepForm } from '../frame/StepForm'
import { StepFrame } from '../frame/StepFrame'
import type { EditorStep } from '../frame/steps'
import { useStep } from '../frame/useStep'
import { descriptionOf } from '../listing/descriptionOf'
import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import { DescriptionSection } from './DescriptionSection'
import { EquirectangularImageSection } from './EquirectangularImageSection'
import { FloorplanSection } from './FloorplanSection'
import { LiveTourSection } from './LiveTourSection'
import { itemOf, mapMedia } from './mediaItems'
import { PropertyPhotoSection } from './PropertyPhotoSection'
import { type FormPart, useFormScroll } from './useFormScroll'
import { showMediaError } from './usePhotoUtils'
import { useUploads } from './useUploads'
import { VideoSection } from './VideoSection'
import { hasInvalidVideo, secureLink } from './videoLink'

interface MediaStepProps {
  route: EditorStep['route']
  /** Whether this is the older listing editor, which has five steps and requires a photo. */
  isOlder?: boolean
}

/** Clears a selected premium tier. Called if the listing has too few photos for it. */
function clearPremiumTier() {
  const store = TempStore.getInstance()
  const isPremiumSelected = store.getPreviousSelectUpgrades()?.some(option => option.selected && isPremium(option))
  if (isPremiumSelected) store.clearUpgrades()
}

/** Step for the texts and photos of a listing, in both listing editors. */
export function MediaStep({ route, isOlder = false }: MediaStepProps) {
  const { mediaApi } = useAppContext()
  const { width } = useWindowDimensions()
  const creation = useListingsCreation()
  // Read the texts with this function, so that typing only rerenders the text field itself.
  const getForm = useListingsCreationNow()
  const { validatorErrMsg, videoObject, propertyPhotos } = creation
  const [stored, setStored] = useState<EditedListing>()
  const [isChecked, setChecked] = useState(false)
  const { waitForUploads, stopWaiting, hasFailed } = useUploads()
  const { scrolling, dragging, measure, scrollTo } = useFormScroll()

  function fill(listing: EditedListing) {
    const itemsOf = (pictures: EditedListing['images']) =>
      (pictures ?? []).map(picture => itemOf(picture, mediaApi, width))
    creation.clearStep3State()
    setStored(listing)
    setChecked(false)
    creation.setHeadline(localize(listing.title))
    creation.setDescription(descriptionOf(listing))
    creation.setPropertyPhotos(itemsOf(listing.images))
    creation.setFloorPlanPhotos(itemsOf(listing.floorPlans))
    creation.setEquirectangularImages(itemsOf(listing.photo360s))
    const [video] = listing.videos ?? []
    if (video) creation.setVideoObject({ videos: [{ id: String(video.id ?? ''), url: video.url ?? '' }], error: '' })
    creation.setEnableLiveTour(listing.extension?.isLiveTourAvailable === true)
  }

  function videosNow(): ListingInput['videos'] {
    const [{ id, url } = { id: '', url: '' }] = videoObject.videos
    // Keep the other videos, because the field only shows the first one.
    const others = (stored?.videos ?? []).slice(1).map(video => ({ id: video.id, url: video.url }))
    if (!url.trim()) return isOlder ? others : [{ id, url: '' }, ...others]
    return [{ id, url: url === stored?.videos?.[0]?.url ? url : secureLink(url) }, ...others]
  }

  function toInput(): ListingInput {
    const { headline, description, floorPlanPhotos, equirectangularImages, enableLiveTour, ...form } = getForm()
    const { images, floorPlans, photo360s } = mapMedia({
      images: form.propertyPhotos,
      floorPlans: floorPlanPhotos,
      photo360s: equirectangularImages
    })
    const wasAnswered = typeof stored?.extension?.isLiveTourAvailable === 'boolean'
    return {
      title: { en_GB: headline },
      description,
      images,
      floorPlans,
      photo360s,
      videos: videosNow(),
      extension: { isLiveTourAvailable: enableLiveTour || wasAnswered ? enableLiveTour : null }
    }
  }

  const { headline: headlineError, descEn, descMy } = validatorErrMsg
  const lacksPhoto = isOlder && propertyPhotos.length === 0
  const hasWrongText = Boolean(headlineError || descEn || descMy)
  const hasWrongVideo = hasInvalidVideo(videoObject)

  const form: StepForm = {
    fill,
    toInput,
    mayJump: !hasWrongText && !hasWrongVideo,
    hasMore: creation.uploadingPhoto || hasFailed(),
    check() {
      setChecked(true)
      const { headline, description } = getForm()
      const isIncomplete = hasWrongText || !headline?.trim() || !description.en_GB?.trim()
      const invalidPart: FormPart | undefined = isIncomplete
        ? 'description'
        : lacksPhoto
          ? 'photos'
          : hasWrongVideo
            ? 'video'
            : undefined
      if (invalidPart) scrollTo(invalidPart)
      return !invalidPart
    },
    async beforeSave() {
      if (!(await waitForUploads())) return false
      const errorText = hasFailed() ? translate('media_not_uploaded') : hasWrongVideo ? videoObject.error : undefined
      if (errorText) showMediaError(errorText)
      return !errorText
    },
    stopWaiting,
    afterSave(purpose, saved) {
      // Use the saved photos, because colleagues may have added some. If the response lacks them, use those in the
      // form.
      const images = saved.images ?? getForm().propertyPhotos
      if (isOlder && purpose !== 'edit' && !hasPremiumPhotos({ images })) clearPremiumTier()
    }
  }
  const step = useStep(route, form)

  const { autoScrollSection } = creation
  const scrollToRequestedPart = useEffectEvent(() => {
    if (autoScrollSection === 'media') scrollTo('photos')
  })
  useEffect(() => {
    if (!step.isReady) return
    // Wait until the sections have been laid out, which happens after the first render.
    const timer = setTimeout(scrollToRequestedPart, 300)
    return () => clearTimeout(timer)
  }, [step.isReady])

  return (
    <StepFrame step={step} scrolling={scrolling}>
      {() => (
        <View style={{ gap: 24 }}>
          <DescriptionSection listing={step.listing} isChecked={isChecked} onLayout={measure('description')} />
          <Divider />
          <PropertyPhotoSection
            listing={step.listing}
            dragging={dragging}
            errorMessage={isChecked && lacksPhoto ? translate('photo_missing') : undefined}
            onLayout={measure('photos')}
          />
          <Divider />
          <FloorplanSection listing={step.listing} dragging={dragging} />
          <Divider />
          <EquirectangularImageSection dragging={dragging} />
          <Divider />
          <VideoSection isOlder={isOlder} onLayout={measure('video')} />
          <LiveTourSection />
        </View>
      )}
    </StepFrame>
  )
}
