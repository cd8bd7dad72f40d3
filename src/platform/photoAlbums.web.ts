import type { PhoneLibrary } from './PhoneLibrary'

export const photoAlbums: PhoneLibrary = {
  isThere: false,
  askForLibrary: async () => 'granted',
  knownAccess: async () => 'granted',
  chooseVisible: async () => {},
  watch: () => () => {},
  fetchAlbums: async () => [],
  fetchPhotos: async () => ({ edges: [], page_info: { has_next_page: false } }),
  fetchFile: async uri => uri
}
