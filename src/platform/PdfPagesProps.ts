import type { StyleProp, ViewStyle } from 'react-native'

export interface PdfPagesProps {
  uri: string
  /** Names the document to screen readers. */
  title: string
  /** The one in view, from 1. */
  page?: number
  onLoad?: (pageCount: number) => void
  /** Also called for the first page in view, once it is there. */
  onPageChange?: (page: number) => void
  onError?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}
