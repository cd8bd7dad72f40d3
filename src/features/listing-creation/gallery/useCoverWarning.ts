import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useAtomProperty } from '../fields/useAtomProperty'
import { useTexts } from '../texts/useTexts'
import { showAlertAtom } from './alertAtoms'
import { coverIdAtom } from './coverIdAtom'
import { galleryUIAtom } from './galleryUIAtom'
import { extractTiktokVideoId } from './views/media'

/** Delay before the warning, so that the message about the new cover stays visible for a moment. In ms. */
const warningDelay = 1000

/** Warns about a TikTok video as the cover, because it doesn't play automatically. */
export function useCoverWarning() {
  const t = useTexts()
  const cover = useAtomValue(coverIdAtom)
  const video = useAtomProperty(galleryUIAtom, 'listingVideos').find(({ id }) => id === cover)
  const isTiktok = extractTiktokVideoId(video?.embed_html ?? '') !== null
  const show = useSetAtom(showAlertAtom)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another such video may become the cover
  useEffect(() => {
    if (!isTiktok) return
    const timer = setTimeout(
      () =>
        show({
          color: 'gray',
          heading: t('media_cover_issues_autoplay_heading'),
          description: t('media_cover_issues_autoplay_sub_heading'),
          offsetBottomNav: true,
          delay: 10_000
        }),
      warningDelay
    )
    return () => clearTimeout(timer)
  }, [cover, isTiktok, show])
}
