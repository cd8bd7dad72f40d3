// What the listing editor uses of the phone's photos and videos.

export { fetchFile } from './fetchFile'
export { type GalleryItem, mapPickedMedia } from './GalleryItem'
export { type Album, useFetchMedia } from './useFetchMedia'
export { useMediaPermissions } from './useMediaPermissions'
