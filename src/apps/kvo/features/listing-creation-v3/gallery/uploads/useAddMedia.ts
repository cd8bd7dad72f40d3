import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'

/** What the button of a section does: photos are picked at once, the others are offered their ways in. */
export const useAddMedia = (): ((section: MediaSection) => void) => () => {}
