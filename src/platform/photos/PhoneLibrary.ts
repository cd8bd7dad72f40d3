export type MediaKind = 'All' | 'Photos' | 'Videos'

export interface PhotoAlbum {
  id: string
  title: string
  /** Number of items of the requested kind. */
  count: number
}

export interface PhotoEdge {
  node: {
    /** MIME type. */
    type: string
    /** In seconds since 1970. */
    modificationTimestamp: number
    image: { uri: string; filename: string | null; playableDuration: number | null }
  }
}

interface PhotoPage {
  edges: PhotoEdge[]
  page_info: { has_next_page: boolean; end_cursor?: string }
}

export interface PhotoQuery {
  first: number
  after?: string
  assetType: MediaKind
  /** Album ID. Leave it out to query the whole library. */
  album?: string
}

export type MediaAccess = 'granted' | 'limited' | 'denied'

/** Thrown by every query while the app isn't allowed to read the library. */
export class NoMediaAccess extends Error {
  override name = 'NoMediaAccess'
}

export interface PhoneLibrary {
  /**
   * Whether the app can show the phone's photo library. False in browsers, where agents pick files with `photoLibrary`.
   */
  readonly isThere: boolean
  askForLibrary(): Promise<MediaAccess>
  /** Resolves to the current permission, without asking for it. */
  knownAccess(): Promise<MediaAccess>
  /** Lets an agent with limited access choose other items. On iPhones, it resolves before the agent is done. */
  openAccessPicker(): Promise<void>
  /** Calls back when the library, or the app's access to it, changes. Returns a function that unsubscribes. */
  watch(onChange: () => void): () => void
  fetchAlbums(kind: MediaKind): Promise<PhotoAlbum[]>
  /** Resolves to a page of photos and videos, newest first. */
  fetchPhotos(query: PhotoQuery): Promise<PhotoPage>
  /**
   * Resolves to the URI of the actual file. An iPhone's library URI only works for display, and the file may still be
   * in iCloud.
   */
  fetchFile(uri: string): Promise<string>
}
