import { photoLibrary } from '@platform/photos/photoLibrary'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { createAgentCheck } from '../../../base/network/createAgentCheck'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { useStore } from '../../../stores/StoreProvider'
import { kindOf } from './device/kindOf'
import { useRemainingSlots } from './device/useRemainingSlots'
import type { UploadedClass } from './mediaKinds'
import { filesOf } from './QueueEntry'
import { useMediaUpload } from './useMediaUpload'

/**
 * Returns functions to pick media on the phone and upload them. `currentCount` is how many media of this class the
 * listing already has.
 */
export function useMediaPicker(mediaClass: UploadedClass, currentCount: number, isConverted = false) {
  const { editListing: editor } = useStore()
  const { remaining, showLimitReached } = useRemainingSlots(mediaClass, currentCount)
  const upload = useMediaUpload(mediaClass, isConverted)
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()

  const pick = async () => {
    if (remaining === 0) return showLimitReached()
    const { session, originalListing } = editor
    const isSameAgent = createAgentCheck()
    const mediaTypes = [kindOf(mediaClass) === 'Photos' ? ('images' as const) : ('videos' as const)]
    try {
      const { media, leftOut } = await photoLibrary.pick({ mediaTypes, limit: remaining })
      if (!isSameAgent()) return
      // The agent may have left while the phone was preparing the files. Still add them to the listing they are for.
      upload(filesOf(media), session.isClosed ? { session, originalListing } : editor)
      if (leftOut > 0) showLimitReached(0)
    } catch (error) {
      logFailure('Error while picking media', error)
      if (isSameAgent())
        showSnackbar(formatMessage({ id: 'edit_listings.media_unreadable' }), SnackbarDuration.DurationToRead)
    }
  }
  return { pick, upload, remaining, showLimitReached }
}
