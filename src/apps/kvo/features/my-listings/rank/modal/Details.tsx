import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { creditsText } from '../../../../base/formats/creditsText'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { ACTIONS, type RankAction } from '../constants'
import { DetailItem, type DetailItemProps } from './DetailItem'

export interface DetailsProps {
  action: RankAction
  expectedCredit: number
  /** Balance of the credits that pay for the ad product or slot. */
  creditBalance?: number
  isPrime?: boolean
  /** The project, estate or station of a slot. */
  district?: string
  /** Formatted start date of the ad product or slot. */
  startDate?: string
  endDate?: string
  /** Whether the details are on a card of a carousel. `index` is the card's position. */
  isCarousal?: boolean
  index?: number
  /** The price before the discount. */
  fullCredit?: number
}

/** Shows the price, the dates and the location of an ad product or a featured-agent slot. */
export function Details({
  action,
  expectedCredit,
  creditBalance,
  isPrime = false,
  district,
  startDate,
  endDate,
  isCarousal = false,
  index = 0,
  fullCredit
}: DetailsProps) {
  const { formatMessage } = useLocalize()
  const { AdCredits, Bank, Calendar, Home } = IconDorvelle.icons
  const isSlot = action === ACTIONS.FEATURED_AGENT || action === ACTIONS.MRT_FA
  const rows: DetailItemProps[] = [
    ...(isSlot && district
      ? [{ title: formatMessage({ id: 'listing-rank-modal.place' }), value: district, icon: Home }]
      : []),
    ...(endDate
      ? [
          {
            title: formatMessage({ id: startDate ? 'listing-rank-modal.period' : 'listing-rank-modal.until' }),
            value: startDate ? `${startDate} –` : endDate,
            subvalue: startDate && endDate,
            icon: Calendar
          }
        ]
      : []),
    {
      title: formatMessage({ id: 'listing-rank-modal.cost' }),
      value: creditsText(expectedCredit, formatMessage),
      strikedValue: fullCredit,
      expectedCredit,
      icon: AdCredits,
      isPrime
    },
    ...(creditBalance === undefined
      ? []
      : [
          {
            title: formatMessage({ id: 'listing-rank-modal.balance' }),
            value: creditsText(creditBalance, formatMessage),
            icon: Bank
          }
        ])
  ]
  const name = `rank-detail${isCarousal ? `-${index}` : ''}`
  return (
    <View>
      {rows.map((row, at) => (
        <DetailItem key={row.title} {...row} automationId={`${name}-${at}`} showBottomLine={at < rows.length - 1} />
      ))}
    </View>
  )
}
