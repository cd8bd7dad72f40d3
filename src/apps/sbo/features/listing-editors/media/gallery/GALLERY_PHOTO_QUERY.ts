import { gql, type TypedDocumentNode } from '@apollo/client'

export interface GalleryVariables {
  /** The building. */
  level5Id?: string
  page?: string
  limit?: number
  isAuction?: boolean
}

export interface Gallery {
  /** Their addresses have "{size}" in the place of a width. */
  data?: { templateUrl: string; imageSourceCode?: number | null }[] | null
  variables?: { size?: number[] | null } | null
  /** Photos of auctions, in one size each. */
  vennickUrls?: { url: string; width: number; height?: number | null; imageSourceCode?: number | null }[] | null
}

/** Photos of a building that every agent may take. */
export const GALLERY_PHOTO_QUERY: TypedDocumentNode<{ galleries?: Gallery | null }, GalleryVariables> = gql`
  query galleryPhotoQuery($level5Id: String, $page: String, $limit: Int, $isAuction: Boolean) {
    galleries(level5Id: $level5Id, page: $page, limit: $limit, isAuction: $isAuction) {
      data { templateUrl imageSourceCode }
      variables { size }
      vennickUrls { url width height imageSourceCode }
    }
  }
`
