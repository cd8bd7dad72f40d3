import type { ProjectMedium } from '../../store/ListingData'

/** Fills in the image URLs that the views need. Some project media have only one. */
export const withImageUrls = (medium: ProjectMedium): ProjectMedium => {
  const V550 = medium.V550 || medium.url
  return { ...medium, V550, V150: medium.V150 || V550 }
}
