import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { BookingDuration } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'
import { BookedDays } from './BookedDays'
import { DurationInfoRow } from './DurationInfoRow'
import { type OfferKind, offerOf } from './offerOf'

export interface DurationTabContentProps extends OfferKind {
  data: FeaturedAgentSlot
  tabKey: BookingDuration
  /** Shows the first and last day. */
  withDuration?: boolean
}

/** Dates and price of a booking. */
export const DurationTabContent = observer(({ data, tabKey, withDuration, ...kind }: DurationTabContentProps) => {
  const { prime } = useStore().balanceCredit
  const { formatMessage } = useLocalize()
  const { startDate, endDate, bookingCharge, fullCredit } = offerOf(data, tabKey, kind)
  return (
    <View>
      {withDuration && <BookedDays startDate={startDate} endDate={endDate} />}
      <DurationInfoRow
        testId="price"
        icon={IconDorvelle.icons.Bank}
        title={formatMessage({ id: 'featured_agent.booking.price' })}
        subTitle={
          prime && formatMessage({ id: 'featured_agent.booking.balance' }, { amount: numberWithCommas(prime.amount) })
        }
        isInsufficient={!!prime && bookingCharge !== null && bookingCharge > prime.amount}
        credits={bookingCharge}
        strikethroughCredit={fullCredit}
        description={bookingCharge === null ? formatMessage({ id: 'featured_agent.booking.price_unknown' }) : '0'}
        withBottomBorder={false}
      />
    </View>
  )
})
