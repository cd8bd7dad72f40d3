import type { ProjectMedium } from '../../store/ListingData'

/** Fills in missing thumbnail URLs, because some media of a project have only one URL. */
export const withImageUrls = (medium: ProjectMedium): ProjectMedium => {
  const V550 = medium.V550 || medium.url
  return { ...medium, V550, V150: medium.V150 || V550 }
}
