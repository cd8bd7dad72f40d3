import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { useStore } from '../../../stores/StoreProvider'
import { CreditAmount } from '../CreditAmount'

/** Cost and expected impressions per day, with labels. */
export const ExpandedFooterView = observer(() => {
  const { budgetValue, dailyAppearanceSearch } = useStore().promotedListingService.selectedCampaignConfig
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('footer-expanded-view')} style={styles.box}>
      <Text {...injectViewId('daily-result-title')} role="heading" typography="label/m">
        {formatMessage({ id: 'promote_listing.campaign.footer.est.daily.result' })}
      </Text>
      <View style={styles.row}>
        <Text {...injectViewId('appearance-searches')} typography="body/s" style={styles.name}>
          {formatMessage({ id: 'promote_listing.campaign.footer.appearance.searches' })}
        </Text>
        <Text {...injectViewId('daily-appearance')} typography="label/s">
          {numberWithCommas(dailyAppearanceSearch)}
        </Text>
      </View>
      <Divider />
      <View style={styles.row}>
        <Text {...injectViewId('credit-usage')} typography="label/s" style={styles.name}>
          {formatMessage({ id: 'promote_listing.campaign.footer.total.prime.credit.usage' })}
        </Text>
        <CreditAmount {...injectViewId('total-amount')} amount={budgetValue} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  box: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 }
})
