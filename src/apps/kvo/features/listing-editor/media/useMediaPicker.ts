import { photoLibrary } from '@platform/photoLibrary'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { useStore } from '../../../stores/StoreProvider'
import { kindOf } from './device/kindOf'
import { useRoom } from './device/useRoom'
import type { UploadedClass } from './mediaKinds'
import { filesOf } from './QueueEntry'
import { useMediaUpload } from './useMediaUpload'

/** Uploads media from the system's picker to a listing that already has `there` items of the class. */
export function useMediaPicker(mediaClass: UploadedClass, there: number, isConverted = false) {
  const { editListing: editor } = useStore()
  const { room, tellLimit } = useRoom(mediaClass, there)
  const upload = useMediaUpload(mediaClass, isConverted)
  const { formatMessage } = useLocalize()
  const tell = useShowSnackbar()

  const pick = async () => {
    if (room === 0) return tellLimit()
    const { opening } = editor
    const mediaTypes = [kindOf(mediaClass) === 'Photos' ? ('images' as const) : ('videos' as const)]
    try {
      const { media, leftOut } = await photoLibrary.pick({ mediaTypes, limit: room })
      if (opening.isOver) return
      upload(filesOf(media))
      if (leftOut > 0) tellLimit(0)
    } catch (error) {
      logFailure('Error while picking media', error)
      if (!opening.isOver)
        tell(formatMessage({ id: 'edit_listings.media_unreadable' }), SnackbarDuration.DurationToRead)
    }
  }
  return { pick, upload, room, tellLimit }
}
