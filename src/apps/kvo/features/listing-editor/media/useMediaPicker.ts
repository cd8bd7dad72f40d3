import { photoLibrary } from '@platform/photoLibrary'
import { useStore } from '../../../stores/StoreProvider'
import { kindOf } from './device/kindOf'
import { useRoom } from './device/useRoom'
import type { UploadedClass } from './mediaKinds'
import { filesOf } from './QueueEntry'
import { useMediaUpload } from './useMediaUpload'

/** Adds what is chosen in the picker of the system, as many as there is room for beside those that are `there`. */
export function useMediaPicker(mediaClass: UploadedClass, there: number, isConverted = false) {
  const { editListing: editor } = useStore()
  const { room, tellLimit } = useRoom(mediaClass, there)
  const upload = useMediaUpload(mediaClass, isConverted)

  const pick = async () => {
    if (room === 0) return tellLimit()
    const { opening } = editor
    const mediaTypes = [kindOf(mediaClass) === 'Photos' ? ('images' as const) : ('videos' as const)]
    const { media, leftOut } = await photoLibrary.pick({ mediaTypes, limit: room })
    if (opening.isOver) return
    upload(filesOf(media))
    if (leftOut > 0) tellLimit()
  }
  return { pick, upload, room, tellLimit }
}
