import { injectViewId } from '@platform/injectViewId'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '../theme'
import { Loader } from './Loader'
import { Text } from './text/Text'

interface LoadingContentProps {
  id?: string
  style?: StyleProp<ViewStyle>
  title?: string
  withTitle?: boolean
}

/** Takes the place of content that is on its way. */
export function LoadingContent({ id, style, title, withTitle = true }: LoadingContentProps) {
  const { loadingContent, colors } = useTheme()
  return (
    <View {...injectViewId(id)} style={[loadingContent.container, style]}>
      <Loader size="large" color={colors.indicator} />
      {withTitle && (
        <Text id={id && `${id}-title`} type={Text.types.BodyRegular3} style={loadingContent.title}>
          {title}
        </Text>
      )}
    </View>
  )
}
