import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../../base/dates/formats'
import { Button } from '../../../../kit/button/Button'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { RankFeaturedAgentType } from '../../../../stores/featured-agent/keys'
import { useStore } from '../../../../stores/StoreProvider'
import { ACTIONS } from '../constants'
import { getPropertyTypeCodeWithCase } from '../propertyTypes'
import { lastDayOf, useRankFA } from '../useRankFA'
import { useSlotBooking } from '../useSlotBooking'
import { Alert, alertIcon } from './Alert'
import { Details } from './Details'
import type { PanelProps } from './PanelProps'

/** Panel for booking a featured-agent slot for the listing's own project or estate. */
export const FeaturedAgent = observer(({ listing, type, name, rankData, onBackPress }: PanelProps) => {
  const { balanceCredit, featuredAgent } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { faPropertyData: slot, bookingDate, creditToBeCharged, fullCredit } = useRankFA(listing, type)
  const { handleConfirmDurationPress, isBooking } = useSlotBooking()
  const formatDay = (day: Date) => formatISODateForCurrentLocale(day, 'DD MMM YYYY', locale)
  const press = () => {
    if (!slot) return
    const isNewLaunch = type === RankFeaturedAgentType.NewLaunch
    void handleConfirmDurationPress({
      listing,
      rankData,
      action: ACTIONS.FEATURED_AGENT,
      slot,
      tabKey: type,
      faTypeLabel: `${getPropertyTypeCodeWithCase(type)}${isNewLaunch ? ' New Launch' : ''}`,
      creditToBeCharged,
      reload: () => void featuredAgent.fetchListingSlots(type, [slot.objectId]),
      onBackPress
    })
  }
  return (
    <>
      <Details
        action={ACTIONS.FEATURED_AGENT}
        expectedCredit={creditToBeCharged}
        creditBalance={balanceCredit.prime?.amount}
        isPrime
        district={name}
        startDate={formatDay(bookingDate)}
        endDate={formatDay(lastDayOf(bookingDate))}
        fullCredit={fullCredit}
      />
      <Alert
        id="rank-suggestion"
        variant="success"
        icon={alertIcon(IconDorvelle.icons.DoubleArrowUp)}
        title={formatMessage({ id: 'listing-rank-modal.suggestion' })}
        content={formatMessage({ id: 'listing-rank-modal.slot_suggestion' })}
      />
      <Button
        id="rank-book-slot"
        title={{ name: formatMessage({ id: 'listing-rank-modal.book' }) }}
        isLoading={isBooking}
        withThrottle
        onPress={press}
      />
    </>
  )
})
