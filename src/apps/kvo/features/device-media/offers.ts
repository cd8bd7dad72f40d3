// Exports the access to the phone's photos and videos for the listing editors.

export { fetchFile } from './fetchFile'
export { type GalleryItem, mapPickedMedia } from './GalleryItem'
export { type Album, useFetchMedia } from './useFetchMedia'
export { useMediaPermissions } from './useMediaPermissions'
