import { translate } from '../../../base/texts/translate'
import type { SummaryType } from '../../../stores/credits/Inventory'
import { formatDate } from '../formatDate'

const titles = {
  1: 'early_upgrade_subscription_package',
  2: 'early_upgrade_add_on',
  3: 'early_upgrade_carry_over',
  4: 'early_upgrade_extended_package',
  5: 'credit_conversion'
} as const

interface PackageLine {
  expiryDate?: string | null
  /** Whether the row lists allocated or remaining credits. */
  kind: 'allocated' | 'remaining'
  summaryType?: SummaryType | null
  isCarryOver?: boolean | null
  hasEnded?: boolean
  /** Whether to name the row after the kind of credits, such as "Add-on". */
  isByType?: boolean
}

/** Returns the title of a package's row. */
export function getSectionTitle({
  expiryDate,
  kind,
  summaryType,
  isCarryOver,
  hasEnded,
  isByType
}: PackageLine): string {
  const date = formatDate(expiryDate)
  if (kind === 'remaining') return translate('early_upgrade_expiry', { date })
  const code = summaryType?.code ?? 0
  if (isByType && code > 0) return translate(titles[code as 1] ?? titles[1], { date })
  if (isCarryOver) return translate(hasEnded ? 'early_upgrade_carry_over_exp' : 'early_upgrade_carry_over', { date })
  return translate('early_upgrade_subscription_package', { date })
}
