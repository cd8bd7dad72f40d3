import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { WarningBulk } from '../../../kit/message/WarningBulk'

/** Warns that the agent's credits don't cover the selected listings. */
export function NotEnoughCredits({ requiredCredits }: { requiredCredits: number }) {
  const { formatMessage } = useLocalize()
  const amount = numberWithCommas(requiredCredits)
  return (
    <View {...injectViewId('not-enough-credits-container')}>
      <WarningBulk
        id="not-enough-credits-warning"
        outlined
        title={formatMessage({ id: 'listings.not_enough_credits_title' }, { amount })}
        description={[
          formatMessage({ id: 'listings.not_enough_credits_description_1' }, { amount }),
          formatMessage({ id: 'listings.not_enough_credits_description_2' })
        ]}
        tip={{ text: formatMessage({ id: 'listings.not_enough_credits_tip' }) }}
      />
    </View>
  )
}
