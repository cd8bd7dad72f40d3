import { useWindowDimensions, View, type ViewProps } from 'react-native'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'
import { previewStyles } from './previewStyles'

/** Shows a cover in its aspect ratio. On small screens, the cover shrinks to leave room for the slides below. */
export function PreviewFrame({ style, ...rest }: ViewProps) {
  const { height } = useWindowDimensions()
  return <View {...rest} style={[previewStyles.media, { maxWidth: 0.4 * height * COVER_ASPECT_RATIO }, style]} />
}
