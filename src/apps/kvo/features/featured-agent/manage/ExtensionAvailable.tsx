import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { useSlotConfirmation } from '../../../kit/hooks/useSlotConfirmation'
import { useTheme } from '../../../kit/theme'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { useStore } from '../../../stores/StoreProvider'
import { DurationSelectionTabs } from '../booking/DurationSelectionTabs'
import { offerOf } from '../booking/offerOf'
import { useSelectedDuration } from '../booking/useDurations'
import { useSlotPayment } from '../booking/useSlotPayment'
import type { ExtensionProps } from './ExtensionTab'

/** Tab to extend the booking of a slot. */
export const ExtensionAvailable = observer(({ slotData, tabKey, sectionKey, jumpTo }: ExtensionProps) => {
  const { featuredAgent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { featuredAgentBooking: themeStyles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const confirm = useSlotConfirmation()
  const snackbar = useGlobalSnackbar()
  const { index, setIndex, durationTabKey } = useSelectedDuration()
  const { duration, bookingCharge: charge } = offerOf(slotData, durationTabKey, { isExtension: true })
  const { pay, isPaying } = useSlotPayment({
    slotData,
    tabKey,
    onSlotReloaded: data => navigation.setParams({ data }),
    onPaid: data => {
      navigation.setParams({ data })
      jumpTo('summary')
      snackbar.show({ message: formatMessage({ id: 'featured_agent.extension.extended' }) })
    }
  })

  const handleAlertConfirmPress = (startDate: Date) =>
    void pay((...calls) =>
      featuredAgent.extendSlot({ slotData, tabKey, charge, startDate, duration, sectionKey }, ...calls)
    )

  const handleConfirmExtensionPress = () => {
    const amount = charge ?? 0
    const { startDate } = offerOf(slotData, durationTabKey, { isExtension: true })
    const id = 'featured_agent.extension.confirm_extension_dialog_description'
    const date = formatISODateForCurrentLocale(startDate, 'DD MMM YYYY', locale)
    const description = [
      formatMessage(
        { id: `${id}_1` },
        { faTypeLabel: slotData.faTypeLabel ?? '', slotName: getSlotName(slotData, formatMessage) }
      ),
      formatMessage({ id: localeSingularOrMultiple(`${id}_2`, amount) }, { amount: numberWithCommas(amount), date })
    ].join('\n')
    confirm('featured_agent.extension.confirm_extension', description, () => handleAlertConfirmPress(startDate))
  }
  return (
    <View style={styles.tab}>
      <ScrollView>
        <DurationSelectionTabs data={slotData} index={index} onIndexChange={setIndex} withDuration isExtension />
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[themeStyles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          id="confirm-extension-button"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'featured_agent.extension.extend' }) }}
          disabled={charge === null}
          isPrimary
          isLoading={isPaying}
          onPress={handleConfirmExtensionPress}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({ tab: { flex: 1 } })
