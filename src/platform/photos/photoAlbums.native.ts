// Use the legacy API of expo-media-library, since the newer one has neither album sizes nor page cursors.
import {
  type Asset,
  addListener,
  getAlbumsAsync,
  getAssetInfoAsync,
  getAssetsAsync,
  getPermissionsAsync,
  type MediaTypeValue,
  type PermissionResponse,
  presentPermissionsPickerAsync,
  requestPermissionsAsync
} from 'expo-media-library/legacy'
import { Platform } from 'react-native'
import { type MediaAccess, type MediaKind, NoMediaAccess, type PhoneLibrary, type PhotoEdge } from './PhoneLibrary'

const typesOf: Record<MediaKind, MediaTypeValue[]> = {
  All: ['photo', 'video'],
  Photos: ['photo'],
  Videos: ['video']
}

/** MIME subtypes that differ from the file extension. */
const subtypes: Record<string, string> = { jpg: 'jpeg', mov: 'quicktime', '3gp': '3gpp' }

const libraryScheme = 'ph://'

const toMediaAccess = ({ granted, accessPrivileges }: PermissionResponse): MediaAccess =>
  accessPrivileges === 'limited' ? 'limited' : granted ? 'granted' : 'denied'

const knownAccess = async () => toMediaAccess(await getPermissionsAsync(false, ['photo', 'video']))

/**
 * Only requests access if the app has none yet. Otherwise, Android would let the agent select photos again each time.
 */
async function askForLibrary(): Promise<MediaAccess> {
  const known = await knownAccess()
  return known === 'denied' ? toMediaAccess(await requestPermissionsAsync(false, ['photo', 'video'])) : known
}

async function requireAccess(): Promise<MediaAccess> {
  const access = await askForLibrary()
  if (access === 'denied') throw new NoMediaAccess()
  return access
}

const count = async (album: string, kind: MediaKind): Promise<number> =>
  (await getAssetsAsync({ first: 1, album, mediaType: typesOf[kind] })).totalCount

export const photoAlbums: PhoneLibrary = {
  isThere: true,
  askForLibrary,

  knownAccess,

  openAccessPicker: () => presentPermissionsPickerAsync(),

  watch(onChange) {
    const subscription = addListener(onChange)
    return () => subscription.remove()
  },

  async fetchAlbums(kind) {
    const access = await requireAccess()
    // With limited access, an iPhone lists no albums and rejects the query.
    if (access === 'limited' && Platform.OS === 'ios') return []
    const albums = await Promise.all(
      (await getAlbumsAsync()).map(async ({ id, title, assetCount }) => ({
        id,
        title,
        // `assetCount` includes items of all kinds.
        count: kind === 'All' ? assetCount : await count(id, kind)
      }))
    )
    return albums.filter(album => album.count > 0)
  },

  async fetchPhotos({ first, after, assetType, album }) {
    await requireAccess()
    const { assets, hasNextPage, endCursor } = await getAssetsAsync({
      first,
      after,
      album,
      mediaType: typesOf[assetType],
      sortBy: 'modificationTime'
    })
    return { edges: assets.map(toEdge), page_info: { has_next_page: hasNextPage, end_cursor: endCursor || undefined } }
  },

  async fetchFile(uri) {
    if (!uri.startsWith(libraryScheme)) return uri
    const { localUri } = await getAssetInfoAsync(uri.slice(libraryScheme.length))
    if (!localUri) throw new Error('The library does not hand over the file')
    // The URI of a slow-motion video ends with a description of its speed, which isn't part of the path.
    return localUri.replace(/#.*/, '')
  }
}

/** Encodes characters that Android leaves unescaped in a path, and that would end the file name. */
const addressOf = (uri: string) => (uri.startsWith(libraryScheme) ? uri : uri.replace(/[%#?]/g, encodeURIComponent))

function toEdge({ uri, filename, mediaType, modificationTime, duration }: Asset): PhotoEdge {
  const ending = /\.(\w+)$/.exec(filename ?? '')?.[1]?.toLowerCase() ?? ''
  return {
    node: {
      type: `${mediaType === 'video' ? 'video' : 'image'}/${subtypes[ending] ?? ending}`,
      modificationTimestamp: modificationTime / 1000,
      image: { uri: addressOf(uri), filename, playableDuration: mediaType === 'video' ? duration : null }
    }
  }
}
