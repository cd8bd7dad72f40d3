/*
 * Serves the phone's photo library to the app, backed by `files.library`. Assets aren't kept: each
 * request derives them again from the list, and doing so also places their content in
 * `files.stored`, where the file system modules find it. Saving a video puts it at the front of
 * the same list, so the next request includes it.
 */
import type { Engine, Globals } from '../Engine'
import type { Files, PickedFile } from './files'

const kinds = ['audio', 'photo', 'video', 'unknown', 'all']
const orders = ['default', 'creationTime', 'modificationTime', 'mediaType', 'width', 'height', 'duration']
/**
 * Maps each name to itself, so `['audio', 'photo']` gives `{ audio: 'audio', photo: 'photo' }`.
 */
const named = (names: string[]) => Object.fromEntries(names.map(name => [name, name]))

/** The phone's photo library, with one album that holds everything. iOS returns IDs, not file addresses. */
export function mediaLibrary(engine: Engine, files: Files): Globals {
  const isIos = files.platform === 'ios'
  const folder = isIos ? 'file:///var/mobile/Media/DCIM/100APPLE/' : 'file:///storage/emulated/0/DCIM/Camera/'
  const permission = { status: 'granted', granted: true, canAskAgain: true, expires: 'never', accessPrivileges: 'all' }
  const resolveTo =
    <T>(value: T) =>
    async () =>
      engine.copy(value)

  const toAsset = ({ name, type, content, width = 0, height = 0 }: PickedFile, index: number) => {
    const localUri = folder + name
    // Without this, the app couldn't open the `localUri` that it gets.
    files.stored.set(localUri, { content, width, height })
    // IDs come from the position in the library: the newest file is `A0/L0/001` on iOS and `1000`
    // on Android. They hold only until the library changes.
    const id = isIos ? `A${index}/L0/001` : String(1000 + index)
    // Each file is a day older than the one before it, which agrees with the order of the list.
    const time = Date.now() - index * 86_400_000
    return {
      id,
      uri: isIos ? `ph://${id}` : localUri,
      filename: name,
      mediaType: type.startsWith('video/') ? 'video' : 'photo',
      width,
      height,
      creationTime: time,
      modificationTime: time,
      duration: type.startsWith('video/') ? 12 : 0,
      localUri
    }
  }
  const all = () => files.library.map(toAsset)

  return {
    MediaType: engine.copy(named(kinds)),
    SortBy: engine.copy(named(orders)),
    CHANGE_LISTENER_NAME: 'mediaLibraryDidChange',
    getPermissionsAsync: resolveTo(permission),
    requestPermissionsAsync: resolveTo(permission),
    getAlbumsAsync: async () => engine.copy([{ id: '1', title: 'Camera', assetCount: files.library.length }]),
    getAssetsAsync: async ({ first, after, mediaType }: Globals) => {
      const fitting = all().filter(asset => mediaType.includes(asset.mediaType) || mediaType.includes('all'))
      // Starts behind the asset with the ID `after`. With five assets, `first` = 2 and `after`
      // naming the second, `begin` is 2, the third and fourth are returned, and 2 + 2 < 5
      // announces another page. An unknown ID gives -1 + 1 = 0, the first page.
      const begin = after ? fitting.findIndex(({ id }) => id === after) + 1 : 0
      // Pages omit `localUri`, so on iOS the app has to ask `getAssetInfoAsync` for the file
      // address.
      const assets = fitting.slice(begin, begin + first).map(({ localUri: _, ...asset }) => asset)
      const hasNextPage = begin + first < fitting.length
      return engine.copy({ assets, endCursor: assets.at(-1)?.id ?? '', hasNextPage, totalCount: fitting.length })
    },
    getAssetInfoAsync: async (id: string) => {
      const asset = all().find(each => each.id === id)
      // iOS answers with the asset itself, Android with a list of one. An unknown ID gives
      // `undefined` on both.
      return engine.copy(isIos ? asset : asset && [asset])
    },
    saveToLibraryAsync: async (address: string) => {
      const name = address.slice(address.lastIndexOf('/') + 1)
      // Goes to the front to keep the library newest first. If the address is unknown, `contentOf`
      // throws before the list changes.
      files.library.unshift({ name, type: 'video/mp4', content: files.contentOf(address) })
    }
  }
}
