import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { SwitchToggle } from '../../../kit/choice/SwitchToggle'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { change } from '../../../stores/change'
import { changeErrorText } from '../../../stores/changeErrorText'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'
import type { ManagedSlot } from './ManagedSlot'

interface ToggleNotificationsProps extends ManagedSlot {
  description?: string
}

/** Toggle for notifying the agent when the slot becomes available. */
export function ToggleNotifications({ slotData, tabKey, sectionKey, description }: ToggleNotificationsProps) {
  const { featuredAgent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const [isBusy, setBusy] = useState(false)
  const title = formatMessage({ id: 'featured_agent.extension.enable_title' })
  const isOn = slotData.hasNotificationEnabled === true

  const handleFailure = (error?: unknown) => {
    setBusy(false)
    showSnackbar(formatMessage({ id: changeErrorText(error) }), SnackbarDuration.DurationToRead)
  }
  const handleSlotReloaded = (data: FeaturedAgentSlot | null) => {
    setBusy(false)
    if (data) navigation.setParams({ data })
  }
  const handleSuccess = () => {
    // Show the new setting even if the slot can't be reloaded, because it has been saved.
    const setSwitched = () => handleSlotReloaded({ ...slotData, hasNotificationEnabled: !isOn })
    void featuredAgent.updateSlotData({ slotData, tabKey }, handleSlotReloaded, setSwitched)
    if (tabKey !== FeaturedAgentTabKeys.NewLaunches) return
    featuredAgent.fetchNewLaunchData()
    change(featuredAgent, { loadedNewLaunchData: true })
  }
  const toggle = () => {
    setBusy(true)
    void featuredAgent.toggleNotification(
      { isEnabled: !isOn, slotData, tabKey, sectionKey },
      handleSuccess,
      handleFailure
    )
  }
  return (
    <View style={[styles.row, { borderColor: colors.border }]}>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold1}>{title}</Text>
        <Text type={Text.types.BodyRegular2}>
          {description ?? formatMessage({ id: 'featured_agent.extension.enable_descriprion' })}
        </Text>
      </View>
      <SwitchToggle
        id="slot-notification"
        accessibilityLabel={title}
        isOn={isOn}
        showIndicator={isBusy}
        onChangeValue={toggle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, padding: 16, borderWidth: 1, borderRadius: 8 },
  texts: { flex: 1, rowGap: 4 }
})
