// What the listing editor uses of the phone's photos and videos.

export { fetchFile } from './fetchFile'
export { type GalleryItem, mapPickedMedia } from './GalleryItem'
export type { MediaSections } from './sections'
export { type Album, type PaginationInfo, useFetchMedia } from './useFetchMedia'
export { PermissionsType, useMediaPermissions } from './useMediaPermissions'
