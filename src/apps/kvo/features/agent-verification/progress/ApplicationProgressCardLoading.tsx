import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AUTOMATION_IDS } from './cardModels'
import { cardShadow } from './cardShadow'
import { Shimmer } from './Shimmer'

export function ApplicationProgressCardLoading({ style }: { style?: StyleProp<ViewStyle> }) {
  const { borderRadius } = useVimble()
  return (
    <View {...injectViewId(AUTOMATION_IDS.LOADING_OUTER_CONTAINER)} style={[styles.frame, style]}>
      <Shimmer
        height={160}
        borderRadius={borderRadius('medium')}
        style={cardShadow}
        testID={`test-${AUTOMATION_IDS.LOADING_OUTER_CONTAINER}`}
      />
    </View>
  )
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } })
