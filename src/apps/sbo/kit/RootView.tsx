import { StyleSheet, View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors } from './styles/Colors'

interface RootViewProps extends ViewProps {
  /** Adds padding for the safe area at the bottom. */
  enforcedBottomInset?: boolean
  enforcedTopInset?: boolean
}

/** Root container of a screen. */
export function RootView({ enforcedBottomInset = false, enforcedTopInset = false, style, ...rest }: RootViewProps) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View
      {...rest}
      style={[
        styles.screen,
        { paddingTop: enforcedTopInset ? top : 0, paddingBottom: enforcedBottomInset ? bottom : 0 },
        style
      ]}
    />
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } })
