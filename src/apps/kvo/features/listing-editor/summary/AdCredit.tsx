import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { ProductTypes } from '../../../base/constants/adProducts'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { creditsText } from '../../../base/formats/creditsText'
import { Checkbox } from '../../../kit/choice/Checkbox'
import { CheckboxType } from '../../../kit/choice/CheckboxType'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getIsSpotlightProductHidden } from '../../../stores/ad-products/spotlight'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { extras } from './SummaryScreen'

const { Activate, RankedSpotlight } = ProductTypes

/** Shows the price of publishing the listing, and the extras that the agent can add. */
export const AdCredit = observer(function AdCredit() {
  const { balanceCredit, editListing: editor, features } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingSummary: styles } = useTheme()
  const step = editor.getScreen(Screen.Summary)
  const { card, changes, total } = step
  if (!card || !changes[Activate]) return null

  const balance = balanceCredit.data
  const isSpotlightHidden = getIsSpotlightProductHidden(features.data, card)
  const offered = extras.filter(([type]) => changes[type] && (type !== RankedSpotlight || !isSpotlightHidden))
  const line = (name: string, credits: number, isBold = false) => (
    <View style={styles.line}>
      <Text type={isBold ? Text.types.BodyBold2 : Text.types.BodyRegular2} style={styles.lineName}>
        {name}
      </Text>
      <Text type={isBold ? Text.types.BodyBold2 : Text.types.BodyRegular2} style={styles.value}>
        {creditsText(credits, formatMessage)}
      </Text>
    </View>
  )
  return (
    <View style={styles.card}>
      <Text role="heading" type={Text.types.SubText1} style={styles.heading}>
        {formatMessage({ id: 'edit_listings.summary_credits' })}
      </Text>
      {line(
        formatMessage({
          id: editor.isListingDraft ? 'edit_listings.summary_publishing' : 'edit_listings.summary_reactivating'
        }),
        changes[Activate].value
      )}
      {offered.map(([type, text]) => {
        const name = formatMessage({ id: text })
        const { isAdded, value } = changes[type]!
        return (
          <View key={type} style={styles.line}>
            <Checkbox
              id={`summary-${type}`}
              type={CheckboxType.Square}
              isChecked={isAdded}
              accessibilityLabel={name}
              onPress={() => step.toggle(type)}
            />
            <Text type={Text.types.BodyRegular2} style={styles.lineName} onPress={() => step.toggle(type)}>
              {name}
            </Text>
            <Text type={Text.types.BodyRegular2} style={styles.value}>
              {creditsText(value, formatMessage)}
            </Text>
          </View>
        )
      })}
      {offered.length > 0 && line(formatMessage({ id: 'edit_listings.summary_total' }), total, true)}
      {balance !== undefined && line(formatMessage({ id: 'edit_listings.summary_balance' }), balance)}
      {balance !== undefined && total > balance && (
        <Text role="alert" type={Text.types.BodyRegular2} style={styles.error}>
          {formatMessage({ id: 'edit_listings.summary_not_enough' })}
        </Text>
      )}
    </View>
  )
})
