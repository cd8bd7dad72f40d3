import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Loader } from './Loader'
import { useTheme } from './theme'

interface OverlayLoadingViewProps {
  style?: StyleProp<ViewStyle>
  loaderStyle?: StyleProp<ViewStyle>
}

/** Spinner over content that is being refreshed. */
export function OverlayLoadingView({ style, loaderStyle }: OverlayLoadingViewProps) {
  const { overlayLoadingViewStyles } = useTheme()
  return (
    <View style={[style, overlayLoadingViewStyles.content]}>
      <Loader size="large" style={[loaderStyle, overlayLoadingViewStyles.loader]} />
    </View>
  )
}
