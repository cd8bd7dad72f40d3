import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { carouselMediaAtom } from '../../state/profileAtoms'
import { regionBaseUrlAtom } from '../../state/regionBaseUrlAtom'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { CoverMediaMode } from '../media/getCoverMediaMode'
import { restoreCoverAtom } from '../saving/coverAtoms'
import { useCoverMediaData } from '../useCoverMediaData'
import { CoverFrame } from './CoverFrame'
import { CoverMenu } from './CoverMenu'
import { CoverPicture } from './CoverPicture'
import { EditableSection } from './EditableSection'
import { EmptyCover } from './EmptyCover'
import { SingleEmbedCover } from './SingleEmbedCover'
import { SlideshowCover } from './SlideshowCover'

/** The agent's cover, with a button to edit it. */
export function CoverMediaSection() {
  const t = useAgentsTranslation()
  const [isMenuOpen, setMenuOpen] = useState(false)
  const isEmpty = !useAtomValue(carouselMediaAtom)?.length
  const restoreCover = useSetAtom(restoreCoverAtom)
  useEffect(() => restoreCover(), [restoreCover])
  return (
    <>
      <EditableSection label={t('cover_media')} isEmpty={isEmpty} testID="edit-cover" onPress={() => setMenuOpen(true)}>
        <Cover />
      </EditableSection>
      <CoverMenu isVisible={isMenuOpen} onClose={() => setMenuOpen(false)} />
    </>
  )
}

/** Shows the cover. Videos play only in the viewer, which opens on press. */
function Cover() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const referer = useAtomValue(regionBaseUrlAtom)
  const medias = useAtomValue(carouselMediaAtom) ?? []
  const { coverMediaMode, hasSlideshow, hasImage, hasVideo } = useCoverMediaData(medias)
  const open = (index: number) => navigation.navigate(Screen.CoverMediaScreen, { data: medias, index })

  const [first] = medias
  if (hasSlideshow) return <SlideshowCover medias={medias} onMediaPress={open} />
  if (!first || !(hasImage || hasVideo)) return <EmptyCover />
  if (coverMediaMode === CoverMediaMode.SingleEmbed) {
    return <SingleEmbedCover media={first} referer={referer} onPress={() => open(0)} />
  }
  return (
    <CoverFrame
      label={t(hasVideo ? 'cover_open_video' : 'cover_open_photo')}
      testID="cover-media"
      onPress={() => open(0)}
    >
      <CoverPicture media={first} />
    </CoverFrame>
  )
}
