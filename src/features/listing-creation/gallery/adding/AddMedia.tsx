import { useLastShown } from '@vimble/foundation/useLastShown'
import { useAtom } from 'jotai'
import { MediaSection } from '../../draft/media/MediaSection'
import { useTexts } from '../../texts/useTexts'
import { UploadMediaModal } from '../views/UploadMediaModal'
import { addingAtom } from './addingAtoms'
import { EmbedMediaModal } from './EmbedMediaModal'
import { ProjectLibrary } from './ProjectLibrary'
import { useAddMediaOptions } from './useAddMediaOptions'

/** The modals that open from the gallery's cards for adding media. */
export function AddMedia() {
  const t = useTexts()
  const [adding, setAdding] = useAtom(addingAtom)
  const section = useLastShown(adding)?.section ?? MediaSection.Photo
  const close = () => setAdding(null)
  return (
    <>
      <UploadMediaModal
        id="upload-media"
        shouldShow={adding?.view === 'options'}
        onClose={close}
        heading={t('upload_media_modal_heading')}
        callToActions={useAddMediaOptions(section)}
      />
      <EmbedMediaModal
        section={section}
        shouldShow={adding?.view === 'link'}
        onClose={() => setAdding({ section, view: 'options' })}
        onAdded={close}
      />
      <ProjectLibrary />
    </>
  )
}
