import type { ProjectMedium } from '../../store/ListingData'

/** A medium of the project's library as the views show it. Some have one address alone. */
export const toShown = (medium: ProjectMedium): ProjectMedium => {
  const V550 = medium.V550 || medium.url
  return { ...medium, V550, V150: medium.V150 || V550 }
}
