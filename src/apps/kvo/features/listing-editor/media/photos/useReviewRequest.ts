import { useNavigation } from '@react-navigation/native'
import { MediaStatusCodes } from '../../../../base/constants/media'
import { REQUEST_REVIEW } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import type { TextId } from '../../../../base/texts/Texts'
import { useStore } from '../../../../stores/StoreProvider'
import { getMediaFieldName } from '../../model/mediaOf'
import type { MediaRecord } from '../../record/ListingRecord'
import type { UploadedClass } from '../mediaKinds'
import { getSuspendedReason } from './suspension'

/** Opens the screen on which the agent can appeal against a photo's suspension. */
export function useReviewRequest(mediaClass: UploadedClass) {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()

  return async ({ id, statusCode, suspReason, appealSent = false, V550 }: MediaRecord) => {
    const { session, mediaDetailScreen } = editor
    const { fetchModerationStatus } = mediaDetailScreen
    // `suspReason` is either the ID of one of the app's texts, or the text itself.
    let reason = suspReason && formatMessage({ id: suspReason as TextId })
    let moderated = false
    if (statusCode === MediaStatusCodes.Susp) {
      fetchModerationStatus(id)
      const results = await editor.withLoader(fetchModerationStatus.flush())
      const result = results.find(({ mediaId }) => mediaId === id)
      if (result) {
        reason = getSuspendedReason(formatMessage, result)
        moderated = Boolean(result.moderatedAt)
      }
    }
    if (session.isClosed) return
    const onAppealSent = () => {
      if (session.isClosed) return
      const name = getMediaFieldName(mediaClass)
      editor.updateMedia(media => ({
        [name]: media[name]?.map(photo => (photo.id === id ? { ...photo, appealSent: true } : photo))
      }))
    }
    navigation.navigate(REQUEST_REVIEW, {
      reason: reason || formatMessage({ id: 'suspended_photo.default_reason' }),
      appealSent,
      moderated,
      image: { mediaId: id, uri: V550 },
      onAppealSent
    })
  }
}
