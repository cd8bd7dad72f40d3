import { VIDEO_MAX_FILE_SIZE } from '@feature/listing-creation/draft/media/mediaConstants'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { useStore } from '../../../stores/StoreProvider'
import { useUpdateMediaAfterUpload } from '../stack/useUpdateMediaAfterUpload'
import { kindOf } from './device/kindOf'
import type { UploadedClass } from './mediaKinds'
import type { PickedFiles } from './QueueEntry'
import { retryIdOf, type UploadOptions } from './uploadMediaFile'
import { useMediaAnalytics } from './useMediaAnalytics'

/** Uploads picked files, and shows a message for those that can't be sent. */
export function useMediaUpload(mediaClass: UploadedClass, isConverted = false) {
  const { editListing: editor, netinfo } = useStore()
  const showSnackbar = useShowSnackbar()
  const { formatMessage } = useLocalize()
  const isVideo = kindOf(mediaClass) === 'Videos'
  const { updateMediaAfterUpload } = useUpdateMediaAfterUpload()
  const { startUpload } = useMediaAnalytics(mediaClass)

  return (chosen: PickedFiles, target: UploadOptions['target'] = editor) => {
    const files = new Map([...chosen].filter(([, { size = 0 }]) => !isVideo || size <= VIDEO_MAX_FILE_SIZE))
    if (files.size < chosen.size) {
      const text = formatMessage({ id: 'edit_listings.film_too_large' }, { size: VIDEO_MAX_FILE_SIZE / 1024 ** 2 })
      showSnackbar(text, SnackbarDuration.DurationToRead)
    }
    if (files.size === 0) return
    const events = startUpload(target.originalListing)
    void editor.mediaDetailScreen.uploadMedia(files, {
      mediaClass,
      target,
      isConverted,
      onSuccess: (fetched, mediaId, file) => {
        events.sendUploadSuccessFulEvent()
        updateMediaAfterUpload(fetched, file, mediaClass, mediaId)
      },
      onFailure: file => {
        events.sendUploadFailureEvent(file.size)
        // For files that can be retried, another snackbar is already visible.
        if (!netinfo.pendingRetries.has(retryIdOf(file))) showSnackbar()
      }
    })
  }
}
