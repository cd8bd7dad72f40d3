import { QuarloNavigator } from '@feature/quarlo/QuarloNavigator'
import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { QUARLO_SCREEN } from '../../base/constants/screenNames'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { useStore } from '../../stores/StoreProvider'

/** Opens Quarlo, a tool with past property sales, for the signed-in agent. */
export const KvoQuarloNavigator = observer(() => {
  const route = useRoute<ScreenRoute<typeof QUARLO_SCREEN>>()
  const { top } = useSafeAreaInsets()
  const { id } = useStore().profile.profileData
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <QuarloNavigator agentId={String(id ?? '')} route={route} />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } })
