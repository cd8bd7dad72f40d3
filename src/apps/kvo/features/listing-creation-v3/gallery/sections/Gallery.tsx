import { GalleryUploads } from '../uploads/GalleryUploads'

export const Gallery = () => <GalleryUploads />
