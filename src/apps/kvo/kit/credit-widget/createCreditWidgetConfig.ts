import { formatNumber } from '@core/numbers/formatNumber'
import { formatPrimeCredits } from './formatCredits'

/** The agent's balance of ad credits or prime credits. */
export interface CreditInfo {
  amount: number
  isExpiring: boolean
  isLowCredits: boolean
  nearestExpiringPackage: object | null
}

type MaybeInfo = CreditInfo | null | undefined

const entryOf = (key: 'ad' | 'prime', info: MaybeInfo, isVisible: boolean, formatter: (amount: number) => string) => ({
  key,
  amount: info?.amount || 0,
  expiring: Boolean(info?.isExpiring),
  low: Boolean(info?.isLowCredits),
  nearestExpiringPackage: info?.nearestExpiringPackage ?? null,
  show: Boolean(info) && isVisible,
  formatter
})

export const createCreditWidgetConfig = (
  adCreditInfo: MaybeInfo,
  adCreditVisible: boolean,
  primeCreditInfo: MaybeInfo,
  primeCreditVisible: boolean
) => [
  entryOf('ad', adCreditInfo, adCreditVisible, formatNumber),
  entryOf('prime', primeCreditInfo, primeCreditVisible, formatPrimeCredits)
]
