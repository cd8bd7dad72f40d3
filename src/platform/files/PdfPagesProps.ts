import type { StyleProp, ViewStyle } from 'react-native'

export interface PdfPagesProps {
  uri: string
  /** Accessibility label of the document. */
  title: string
  /** Page to show first, counted from 1. */
  page?: number
  onLoad?: (pageCount: number) => void
  /** Also called for the initial page, once it has loaded. */
  onPageChange?: (page: number) => void
  onError?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}
