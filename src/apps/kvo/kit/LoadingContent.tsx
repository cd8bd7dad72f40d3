import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Loader } from './Loader'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface LoadingContentProps {
  id?: string
  style?: StyleProp<ViewStyle>
  title?: string
  withTitle?: boolean
}

/** Spinner with a title, shown while content is loading. */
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
