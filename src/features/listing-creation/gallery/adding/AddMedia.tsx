import { useAtom } from 'jotai'
import { useState } from 'react'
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
  // Remember the section, so that a modal keeps its texts while it is closing.
  const [section, setSection] = useState<MediaSection>(MediaSection.Photo)
  if (adding && adding.section !== section) setSection(adding.section)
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
