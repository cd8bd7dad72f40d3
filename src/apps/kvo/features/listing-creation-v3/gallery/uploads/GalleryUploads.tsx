import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { GalleryTilesView } from '@feature/listing-creation/gallery/views/GalleryTilesView'
import { UploadMediaModal } from '@feature/listing-creation/gallery/views/UploadMediaModal'
import { useCallback, useEffect, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useLcv3Store } from '../../store/useLcv3Store'
import { getAiVideoIntent } from './aiVideo'
import { EmbedMediaModal } from './EmbedMediaModal'
import { MediaGuide } from './MediaGuide'
import { useAddMediaModal } from './useAddMedia'
import { useCallToActions } from './useCallToActions'
import { useUploadTiles } from './useUploadTiles'

interface GalleryUploadsProps {
  /** Opens the project's library of floor plans. */
  onOpenLibrary?: () => void
}

function AddMedia({ onOpenLibrary }: GalleryUploadsProps) {
  const { formatMessage } = useLocalize()
  // The section to which the modal adds media. Stays set while the modal closes, so that its texts don't change.
  const [section, setSection] = useState<MediaSection>(MediaSection.Video)
  const [view, setView] = useState<'options' | 'embed'>()
  const close = () => setView(undefined)
  useAddMediaModal(
    useCallback(next => {
      setSection(next)
      setView('options')
    }, [])
  )
  const callToActions = useCallToActions(section, {
    close,
    openEmbed: () => setView('embed'),
    openLibrary:
      onOpenLibrary &&
      (() => {
        close()
        onOpenLibrary()
      })
  })
  return (
    <>
      <UploadMediaModal
        id="upload-media"
        shouldShow={view === 'options'}
        onClose={close}
        heading={formatMessage({ id: 'upload_media_modal.heading' })}
        callToActions={callToActions}
      />
      <EmbedMediaModal key={section} section={section} shouldShow={view === 'embed'} onClose={close} />
    </>
  )
}

const Cards = () => <GalleryTilesView tiles={useUploadTiles()} />

/** Top of the gallery: the guide, the upload cards, and the modals for adding media. */
export function GalleryUploads(props: GalleryUploadsProps) {
  const store = useLcv3Store()
  useEffect(() => {
    void getAiVideoIntent(store)
  }, [store])
  return (
    <>
      <MediaGuide />
      <Cards />
      <AddMedia {...props} />
    </>
  )
}
