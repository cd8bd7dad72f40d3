import { gql, type TypedDocumentNode } from '@apollo/client'

export interface GalleryVariables {
  /** ID of the building. */
  level5Id?: string
  page?: string
  limit?: number
  isAuction?: boolean
}

export interface Gallery {
  /** The URLs contain "{size}" instead of a width. */
  data?: { templateUrl: string; imageSourceCode?: number | null }[] | null
  variables?: { size?: number[] | null } | null
  /** Photos from auction listings. Each photo is only available in one size. */
  vennickUrls?: { url: string; width: number; height?: number | null; imageSourceCode?: number | null }[] | null
}

/** Loads a building's photos from the library that all agents may use. */
export const GALLERY_PHOTO_QUERY: TypedDocumentNode<{ galleries?: Gallery | null }, GalleryVariables> = gql`
  query galleryPhotoQuery($level5Id: String, $page: String, $limit: Int, $isAuction: Boolean) {
    galleries(level5Id: $level5Id, page: $page, limit: $limit, isAuction: $isAuction) {
      data { templateUrl imageSourceCode }
      variables { size }
      vennickUrls { url width height imageSourceCode }
    }
  }
`
