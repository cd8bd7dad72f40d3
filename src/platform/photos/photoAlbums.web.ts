import type { PhoneLibrary } from './PhoneLibrary'

export const photoAlbums: PhoneLibrary = {
  isThere: false,
  askForLibrary: async () => 'granted',
  knownAccess: async () => 'granted',
  openAccessPicker: async () => {},
  watch: () => () => {},
  fetchAlbums: async () => [],
  fetchPhotos: async () => ({ edges: [], page_info: { has_next_page: false } }),
  fetchFile: async uri => uri
}
