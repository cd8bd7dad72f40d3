import { type MediaKind, NoMediaAccess, type PhotoAlbum } from '@platform/photos/PhoneLibrary'
import { photoAlbums } from '@platform/photos/photoAlbums'
import { useCallback, useRef, useState } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Logger, LogLevel } from '../../base/logging/Logger'
import { useStore } from '../../stores/StoreProvider'
import {
  ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS,
  MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS,
  MEDIA_TYPE_TO_ALBUM_TITLE_MAP,
  UNSUPPORTED_TYPES
} from './constants'
import { findCover, nullIfTimeout } from './findCover'
import { type GalleryItem, mapAndroidAsset } from './GalleryItem'
import { formatMediaBySection, type MediaSections, useCommon } from './sections'
import { useMediaPermissions } from './useMediaPermissions'

const WATCHDOG_MS = 15_000

export interface Album extends Partial<PhotoAlbum> {
  title: string
  coverPhoto?: GalleryItem
  isAllMediaAlbum?: boolean
}

export interface PaginationInfo {
  start?: string
  hasNext: boolean
}

interface AlbumOptions {
  mediaType: MediaKind
  includeAllAlbum?: boolean
  includeCoverPhoto?: boolean
  /**
   * Number of albums to load between updates of the list. Ignored if the flag "mobile-new-android-gallery-logic" is on:
   * the list then updates after each album.
   */
  chunkSize?: number
  onLoadEnd?: () => void
}

interface MediaOptions {
  amount: number
  paginationInfo: PaginationInfo
  mediaType: MediaKind
  album: Album
  includeFormatBySection?: boolean
  isRefresh?: boolean
  onLoadEnd?: () => void
}

type RefreshOptions = Omit<MediaOptions, 'paginationInfo' | 'isRefresh' | 'amount'> & { amount?: number }

const firstPage: PaginationInfo = { hasNext: true }

/** Logs a request that takes too long. Call the returned function when the request has finished. */
function watch(action: string, text: string, details: object): () => void {
  const timer = setTimeout(() => Logger.log(LogLevel.Debug, action, text, details, text), WATCHDOG_MS)
  return () => clearTimeout(timer)
}

/** Loads the phone's albums, and their photos and videos page by page. */
export function useFetchMedia() {
  const { features } = useStore()
  const { formatMessage } = useLocalize()
  const { getSection } = useCommon()
  const { explainDeniedAccess } = useMediaPermissions()
  const [media, setMedia] = useState<readonly GalleryItem[]>([])
  const [mediaSections, setMediaSections] = useState<MediaSections>(new Map())
  const [albums, setAlbums] = useState<readonly Album[]>([])
  const [paginationInfo, setPaginationInfo] = useState(firstPage)
  const latestAlbumsRequest = useRef<object>(undefined)
  const pendingPage = useRef<object>(undefined)

  const logError = useCallback(
    (action: string, text: string, request: object, error: unknown) => {
      // Denied access isn't an error, and only the agent can change it.
      if (error instanceof NoMediaAccess) explainDeniedAccess()
      else Logger.log(LogLevel.Error, action, text, { ...request, error: String(error) }, 'error callback triggered')
    },
    [explainDeniedAccess]
  )

  const fetchAlbums = useCallback(
    async (options: AlbumOptions) => {
      const { mediaType, includeAllAlbum, includeCoverPhoto, chunkSize, onLoadEnd } = options
      const isNew = features.data['mobile-new-android-gallery-logic'] === true
      const request = {}
      latestAlbumsRequest.current = request
      const show = (list: readonly Album[]) => {
        if (latestAlbumsRequest.current === request) setAlbums([...list])
      }
      const diagnostics = { albums: [] as readonly Album[], coverPhotos: [] as object[] }
      const stopWatch = watch('Albums fetch', 'albums fetch timeout', { ...options, diagnostics })
      const allMedia: Album = {
        title: formatMessage({ id: MEDIA_TYPE_TO_ALBUM_TITLE_MAP[mediaType] }),
        isAllMediaAlbum: true
      }
      const withCover = async ({ count: _, ...album }: Album, limit?: number): Promise<Album> => {
        const begin = Date.now()
        const search = findCover(mediaType, album.id)
        const coverPhoto = (await (limit ? nullIfTimeout(search, limit) : search)) ?? undefined
        diagnostics.coverPhotos.push({ ...coverPhoto, loadTimeMS: Date.now() - begin })
        return { ...album, coverPhoto }
      }

      try {
        const visible: Album[] = []
        if (isNew && includeAllAlbum) {
          visible.push(await withCover(allMedia, ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS))
          show(visible)
        }
        const libraryAlbums = await photoAlbums.fetchAlbums(mediaType)
        const list = !isNew && includeAllAlbum ? [allMedia, ...libraryAlbums] : libraryAlbums
        diagnostics.albums = list
        if (!includeCoverPhoto || list.length === 0) show([...visible, ...list])
        else {
          for (const [index, album] of list.entries()) {
            const albumWithCover = await withCover(album, isNew ? MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS : undefined)
            if (albumWithCover.coverPhoto) visible.push(albumWithCover)
            const isChunk = chunkSize && index > 0 && index % chunkSize === 0
            if (isNew || isChunk || index === list.length - 1) show(visible)
          }
        }
      } catch (error) {
        const text = `error callback triggered${isNew ? ' on new fetch logic' : ''}`
        logError('Albums fetch', text, options, error)
      }
      stopWatch()
      onLoadEnd?.()
    },
    [features, formatMessage, logError]
  )

  const fetchMedia = useCallback(
    async (options: MediaOptions) => {
      const { amount, mediaType, album, includeFormatBySection, isRefresh, onLoadEnd } = options
      if (!options.paginationInfo.hasNext) return
      // Don't load a page twice: its photos would be duplicated. A refresh includes the page anyway.
      if (pendingPage.current && !isRefresh) return
      const page = {}
      pendingPage.current = page
      const query = { first: amount, after: options.paginationInfo.start, assetType: mediaType, album: album.id }
      const stopWatch = watch('Photos fetch', 'photos fetch timeout', query)
      const fetchPage = async (after: string | undefined) => {
        const { edges, page_info } = await photoAlbums.fetchPhotos({ ...query, after })
        const items = edges
          .map(edge => ({ ...mapAndroidAsset(edge), section: getSection(edge.node.modificationTimestamp) }))
          .filter(({ format = '' }) => !UNSUPPORTED_TYPES.includes(format))
        return { items, page_info }
      }
      try {
        let { items, page_info } = await fetchPage(query.after)
        // Continue after an empty page: a list that doesn't grow never requests the next one.
        while (items.length === 0 && page_info.has_next_page && page_info.end_cursor && pendingPage.current === page) {
          ;({ items, page_info } = await fetchPage(page_info.end_cursor))
        }
        if (pendingPage.current === page) {
          if (includeFormatBySection) {
            setMediaSections(existing => formatMediaBySection(items, isRefresh ? new Map() : existing))
          } else setMedia(existing => (isRefresh ? items : [...existing, ...items]))
          setPaginationInfo({ start: page_info.end_cursor, hasNext: page_info.has_next_page })
        }
      } catch (error) {
        logError('Photos fetch', 'error callback triggered', query, error)
      }
      if (pendingPage.current === page) pendingPage.current = undefined
      stopWatch()
      onLoadEnd?.()
    },
    [getSection, logError]
  )

  /** Reloads the album from the start, with at least as many items as are shown. */
  const refreshMedia = useCallback(
    ({ amount = 1, ...options }: RefreshOptions) => {
      const visible = options.includeFormatBySection ? [...mediaSections.values()].flat(2) : media
      return fetchMedia({
        ...options,
        amount: Math.max(visible.length, amount),
        paginationInfo: firstPage,
        isRefresh: true
      })
    },
    [fetchMedia, media, mediaSections]
  )

  return { media, mediaSections, albums, paginationInfo, fetchAlbums, fetchMedia, refreshMedia }
}
