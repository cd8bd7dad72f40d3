import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Progress } from '../../../kit/progress/Progress'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useUser } from '../../../stores/user/useUser'
import { ListingActionTexts } from './ListingActionTexts'
import type { BulkActions } from './useBulkActions'

/** Button for the bulk action, with the agent's remaining credits. */
export function BulkActionFooter({ bulk }: { bulk: BulkActions }) {
  const { bottom } = useSafeAreaInsets()
  const onLayout = useFooterLayout()
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const { option, balance } = bulk
  if (!option) return null
  const { balanceDesc } = ListingActionTexts.bulkOperation({ bulkActionCode: option.code })
  const takesCredits = ListingActionTexts.getBulkActionBalance(option.code) !== undefined
  return (
    <View onLayout={onLayout} style={[styles.bar, { paddingBottom: bottom || 8 }]}>
      {takesCredits && balance !== undefined ? (
        <View style={styles.balance}>
          <Text style={styles.text}>{translate('bulk_balance')}</Text>
          {balance === null ? (
            <Progress indicatorSize={6} indicatorColor={Colors.badgeGray} />
          ) : (
            <Text style={styles.amount}>{balanceDesc(balance, isCreditFlattening)}</Text>
          )}
        </View>
      ) : null}
      <Button.Contained title={option.title} disabled={bulk.isDisabled} onPress={bulk.bulkAction} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.divider,
    backgroundColor: Colors.white
  },
  balance: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Fonts.weight300_14, color: Colors.text02 },
  amount: { ...Fonts.weight500_14, flexShrink: 1, color: Colors.text }
})
