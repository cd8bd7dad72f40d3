import { imageConvert } from '@platform/imageConvert'
import { runInAction } from 'mobx'
import { NOOP } from '../../../base/constants/common'
import { MediaType } from '../../../base/constants/media'
import { RequestRetryType } from '../../../base/constants/network'
import { Logger, LogLevel } from '../../../base/logging/Logger'
import { ask } from '../../../base/network/ask'
import { RequestError } from '../../../base/network/RequestError'
import { fetchFile } from '../../device-media/offers'
import type { ListingKey } from '../model/EditListingContainer'
import { getMediaFieldName } from '../model/mediaOf'
import type { Opening } from '../model/Opening'
import type { MediaDetailScreen, UploadOptions } from './MediaDetailScreen'
import { mediaKinds } from './mediaKinds'
import type { PickedFile } from './QueueEntry'
import { readUntilThere } from './readUntilThere'

/** The full bar shows for a moment. */
const FULL_BAR_MS = 200

interface Upload extends UploadOptions {
  opening: Opening
  /** The listing, and who adds to it. */
  owner: ListingKey
  userId: string
  /** Puts the file back into its queue and sends it again. */
  retry: () => void
}

/** Sends one file, and shows it in the listing as soon as it is there. */
export async function uploadMediaFile(step: MediaDetailScreen, file: PickedFile, upload: Upload): Promise<void> {
  const { mediaClass, isConverted, opening, owner, userId, retry, onSuccess = NOOP, onFailure = NOOP } = upload
  const { mediaType } = mediaKinds[mediaClass]
  const entry = opening.isOver ? undefined : step.getMedia(mediaClass).get(file.id)
  const show = (progress?: number) =>
    runInAction(() => {
      if (entry) entry.progress = progress
    })

  const send = async () => {
    show(0)
    const picked = await fetchFile(file)
    const isImage = mediaType === MediaType.Image
    const mediaFile = isConverted && isImage ? await imageConvert(picked).catch(() => picked) : picked
    const medium = { mediaClass, mediaType, ownerId: String(owner.id), userId }
    const options = {
      retry: { id: `media-${file.id}`, request: retry, type: RequestRetryType.Snackbar },
      progressSubscription: ({ progress }: { progress: number }) => {
        show(progress)
        if (progress === 100) setTimeout(show, FULL_BAR_MS)
      }
    }
    try {
      return (await step.requests.upload(medium, mediaFile, options)).media
    } catch (error) {
      const isLost = error instanceof RequestError && !error.response
      const found = isLost ? await findNew() : undefined
      if (found === undefined) throw error
      return found
    }
  }

  const readListing = () => readUntilThere(opening, () => step.editor.getNextListingInfo(owner))

  /** The server may have taken a file whose answer was lost. */
  const findNew = async () => {
    show()
    const name = getMediaFieldName(mediaClass)!
    const fetched = await readListing()
    const known = new Set(step.editor.listing.media?.[name]?.map(({ id }) => id))
    return fetched?.media?.[name]?.find(({ id }) => !known.has(id))?.id
  }

  await ask({
    send,
    onSuccess: async mediaId => {
      show()
      if (opening.isOver) return
      if (mediaType === MediaType.Image) step.fetchModerationStatus(mediaId)
      const fetched = await readListing()
      if (fetched && !opening.isOver) onSuccess(fetched, mediaId, file)
    },
    onFailure: error => {
      Logger.log(
        LogLevel.Error,
        'upload media',
        { file, mediaType, mediaClass },
        String(error),
        'upload media failed',
        'upload media failed',
        error
      )
      if (!opening.isOver) step.removeMediaFromUploadQueue(file, mediaClass)
      onFailure(file)
    }
  })
}
