import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { useStore } from '../../../stores/StoreProvider'
import { CreditAmount } from '../CreditAmount'

interface CollapsedFooterViewProps {
  /** Also shows the agent's ad credits. */
  displayAdCreditSection?: boolean
  disabled?: boolean
  onPressCollapsed: () => void
}

/** Cost and expected impressions per day, in one row. */
export const CollapsedFooterView = observer(
  ({ displayAdCreditSection = false, disabled = false, onPressCollapsed }: CollapsedFooterViewProps) => {
    const { balanceCredit, promotedListingService } = useStore()
    const { budgetValue, dailyAppearanceSearch } = promotedListingService.selectedCampaignConfig
    const { formatMessage } = useLocalize()
    return (
      <Surface.Pressable
        {...injectViewId('footer-collapsed-view')}
        role="button"
        disabled={disabled}
        style={styles.row}
        onPress={onPressCollapsed}
      >
        <View style={styles.section}>
          <CreditAmount
            {...injectViewId('daily-budget')}
            amount={budgetValue}
            textOf={value => formatMessage({ id: 'promote_listing.edit.campaign.daily.budget.value' }, { value })}
          />
        </View>
        <Surface backgroundColor="border/neutral/secondary" style={styles.separator} />
        {displayAdCreditSection && (
          <>
            <View style={styles.section}>
              <CreditAmount amount={balanceCredit.ad?.amount ?? balanceCredit.data ?? 0} isAdCurrency />
              <Text typography="caption/xs" color="text/active/secondary" numberOfLines={2}>
                {formatMessage({ id: 'promote_listing.campaign.footer.balance' })}
              </Text>
            </View>
            <Surface backgroundColor="border/neutral/secondary" style={styles.separator} />
          </>
        )}
        <View style={styles.section}>
          <Text {...injectViewId('daily-appearance-search')} typography="label/s">
            {numberWithCommas(dailyAppearanceSearch)}
          </Text>
          <Text typography="caption/xs" color="text/active/secondary" numberOfLines={2}>
            {formatMessage({ id: 'promote_listing.campaign.footer.appearance.searches' })}
          </Text>
        </View>
      </Surface.Pressable>
    )
  }
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  separator: { width: 1, alignSelf: 'stretch', marginVertical: 8 },
  section: { flex: 1, justifyContent: 'center' }
})
