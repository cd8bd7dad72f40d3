export type MediaKind = 'All' | 'Photos' | 'Videos'

export interface PhotoAlbum {
  id: string
  title: string
  /** How many items of the kind that was asked for. */
  count: number
}

export interface PhotoEdge {
  node: {
    /** Its MIME type. */
    type: string
    /** In seconds. */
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
  /** The id of an album; the whole library, if it is left out. */
  album?: string
}

export type MediaAccess = 'granted' | 'limited' | 'denied'

/** Every query fails with it, as long as the agent forbids the app to read the library. */
export class NoMediaAccess extends Error {
  override name = 'NoMediaAccess'
}

export interface PhoneLibrary {
  /** Browsers show no library: there, agents choose files from the picker of `photoLibrary`. */
  readonly isThere: boolean
  askForLibrary(): Promise<MediaAccess>
  /** What the agent lets the app see by now. Asks nothing. */
  knownAccess(): Promise<MediaAccess>
  /** Where it may: lets the agent choose others. An iPhone's answer comes before that is done. */
  chooseVisible(): Promise<void>
  /** Calls back when the library holds something else, or shows it to the app. Gives what ends that. */
  watch(onChange: () => void): () => void
  fetchAlbums(kind: MediaKind): Promise<PhotoAlbum[]>
  /** Newest first. */
  fetchPhotos(query: PhotoQuery): Promise<PhotoPage>
  /** The address of the file itself. That of an iPhone's library only shows an item, and may stand for one in the cloud. */
  fetchFile(uri: string): Promise<string>
}
