import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { VideoClipFilmMovieOutline } from '@vimble/icons/VideoClipFilmMovieOutline'
import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import type { PieceProps } from '../cardPieces'
import { useListingSheets } from '../list/ListingSheets'
import { AnimatedButton } from './AnimatedButton'

const AiVideoSheet = lazyComponent(async () => (await import('./AiVideoSheet')).AiVideoSheet)

/** Button that opens a listing's AI video. Hidden for listings without a video. */
export const AiVideoBtn = observer(({ listing: { id, aiVideoUrl } }: PieceProps) => {
  const { aiVideos } = useStore()
  const { formatMessage } = useLocalize()
  const sheets = useListingSheets()
  if (!aiVideoUrl) return null
  return (
    <AnimatedButton
      title={formatMessage({ id: 'aivideo.title' })}
      IconComponent={VideoClipFilmMovieOutline}
      showAnimation={!aiVideos.isExplored}
      onPress={() => {
        aiVideos.explore()
        sheets.open(AiVideoSheet, { listingId: id, aiVideoUrl })
      }}
    />
  )
})
