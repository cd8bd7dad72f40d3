/** The head of the gallery: its guide, the cards of the sections, and the modals that add media. */
export const GalleryUploads = () => null
