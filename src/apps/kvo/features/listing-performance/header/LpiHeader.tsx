import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Platform } from '../../../kit/theme'
import { ListingPerformanceHeader } from './ListingPerformanceHeader'
import { LpiHeaderLeft } from './LpiHeaderLeft'

export function LpiHeader({ route, navigation }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets()
  const { listingId } = route.params as { listingId: number }
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        height: Platform.litingPerformanceInsightsHeaderHeight + top,
        paddingTop: top,
        backgroundColor: Colors.white,
        boxShadow: '0 2px 1px rgba(0,0,0,0.107818)',
        zIndex: 1
      }}
    >
      <LpiHeaderLeft onPress={navigation.goBack} />
      <View style={{ flex: 1, paddingHorizontal: 8 }}>
        <ListingPerformanceHeader listingId={listingId} />
      </View>
    </View>
  )
}
