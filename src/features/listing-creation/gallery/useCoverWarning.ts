import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useAtomProperty } from '../fields/useAtomProperty'
import { useTexts } from '../texts/useTexts'
import { showAlertAtom } from './alertAtoms'
import { coverIdAtom } from './coverIdAtom'
import { galleryUIAtom } from './galleryUIAtom'
import { extractTiktokVideoId } from './views/media'

/** Leaves time for the message about the new cover, in ms. */
const pause = 1000

/** Warns about a TikTok video as the cover, because it doesn't play automatically. */
export function useCoverWarning() {
  const t = useTexts()
  const cover = useAtomValue(coverIdAtom)
  const film = useAtomProperty(galleryUIAtom, 'listingVideos').find(({ id }) => id === cover)
  const isStill = extractTiktokVideoId(film?.embed_html ?? '') !== null
  const show = useSetAtom(showAlertAtom)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another such video may become the cover
  useEffect(() => {
    if (!isStill) return
    const timer = setTimeout(
      () =>
        show({
          color: 'gray',
          heading: t('media_cover_issues_autoplay_heading'),
          description: t('media_cover_issues_autoplay_sub_heading'),
          offsetBottomNav: true,
          delay: 10_000
        }),
      pause
    )
    return () => clearTimeout(timer)
  }, [cover, isStill, show])
}
