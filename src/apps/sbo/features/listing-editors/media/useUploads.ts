import { fetchFile } from '@core/network/downloadFile'
import { removeFile } from '@platform/files/localFiles'
import { storeFile } from '@platform/files/shareFile'
import { useEffect, useRef } from 'react'
import { useAppContext } from '../../../base/app-context/AppContext'
import type { MediaApi, StoredImage } from '../../../base/media/createMediaApi'
import { CrashReporter } from '../../../base/services/CrashReporter'
import { translate } from '../../../base/texts/translate'
import { type MediaItem, type MediaSection, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { limits } from './limits'
import { captionOf, uploadedAs } from './mediaItems'
import { showMediaError, usePhotoUtils } from './usePhotoUtils'

const MAX_CONCURRENT = 3
const sections = Object.keys(limits) as MediaSection[]

async function upload({ key, path }: MediaItem, section: MediaSection, mediaApi: MediaApi) {
  const { count: total, is360 } = limits[section]
  if (!/^https?:/.test(path)) return mediaApi.uploadImage({ path, is360, total })
  // A photo from the building's gallery has to be downloaded before it can be uploaded.
  const { content, type } = await fetchFile(path)
  const file = await storeFile({ name: `${key}.jpg`, type, content })
  try {
    return await mediaApi.uploadImage({ path: file.uri, is360, total })
  } finally {
    await removeFile(file)
  }
}

/** Uploads waiting photos, a few at a time. Also applies changes from the image editor, 360° viewer and gallery. */
export function useUploads() {
  const { mediaApi } = useAppContext()
  const creation = useListingsCreation()
  const { itemsOf, changeImage, addImages } = usePhotoUtils()
  const running = useRef(new Set<string>())

  async function send(section: MediaSection, item: MediaItem) {
    const { key, rotate, uploadedPath = '' } = item
    running.current.add(key)
    let stored: StoredImage | null = null
    try {
      stored = await (rotate ? mediaApi.updateImage(uploadedPath, rotate) : upload(item, section, mediaApi))
    } catch (error) {
      CrashReporter.reportHandledException(error)
    }
    running.current.delete(key)
    if (stored) return changeImage(section, key, { ...uploadedAs(stored), rotate: undefined })
    // After a failed rotation, the photo still counts as uploaded, because the service has kept the old version.
    changeImage(section, key, { status: rotate ? UPLOAD_STATUS.uploaded : UPLOAD_STATUS.failed, rotate: undefined })
    if (rotate && itemsOf(section).some(each => each.key === key)) showMediaError(translate('media_not_turned'))
  }

  useEffect(() => {
    for (const section of sections) {
      for (const item of itemsOf(section)) {
        if (running.current.size >= MAX_CONCURRENT) return
        if (item.status === UPLOAD_STATUS.uploading && !running.current.has(item.key)) void send(section, item)
      }
    }
  })

  const { rotatedMedia, modifiedEquirectangularImages, photoGalleryImages } = creation
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each change that another screen has made
  useEffect(() => {
    if (!rotatedMedia) return
    creation.setRotatedMedia(undefined)
    const { type, index, rotate, caption } = rotatedMedia
    const section = type === 'photos' ? 'propertyPhoto' : (type as MediaSection)
    const item = itemsOf(section)[index]
    if (item)
      changeImage(section, item.key, { caption, ...(rotate > 0 && { rotate, status: UPLOAD_STATUS.uploading }) })
  }, [rotatedMedia])
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (!modifiedEquirectangularImages) return
    creation.setModifiedEquirectangularImages(undefined)
    for (const { key, caption } of modifiedEquirectangularImages)
      changeImage('360Photo', key, { caption: captionOf(caption) })
  }, [modifiedEquirectangularImages])
  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (photoGalleryImages.length === 0) return
    creation.setPhotoGalleryImages([])
    addImages('propertyPhoto', photoGalleryImages)
  }, [photoGalleryImages])

  /** Called with true when all uploads have ended, or with false if the agent doesn't want to wait. */
  const onUploadsEnded = useRef<(isUploaded: boolean) => void>(undefined)
  const { uploadingPhoto } = creation
  useEffect(() => {
    if (!uploadingPhoto) onUploadsEnded.current?.(true)
  }, [uploadingPhoto])

  return {
    waitForUploads: () =>
      new Promise<boolean>(resolve => {
        if (!creation.uploadingPhoto) return resolve(true)
        onUploadsEnded.current = resolve
      }),
    stopWaiting: () => onUploadsEnded.current?.(false),
    /** Returns whether uploads have failed. The agent has to repeat or remove them. */
    hasFailed: () => sections.some(section => itemsOf(section).some(({ status }) => status === UPLOAD_STATUS.failed))
  }
}
