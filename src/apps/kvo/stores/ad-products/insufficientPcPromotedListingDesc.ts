import type { FormatMessage } from '../../base/contexts/useLocalize'
import { dashedDateFormat } from '../../base/dates/formats'

/** Results of the credit check for campaigns, by listing ID. */
type CreditCheck = Record<string, { insufficientCredits?: boolean; campaign?: { stopDate?: string | null } | null }>

const textsFor = {
  ad: {
    contact: 'promote_listing.contact.account.manager.desc.ac',
    one: 'promote_listing.insufficient.ac.1.listing.desc',
    few: 'promote_listing.insufficient.ac.3.or.less.listings.desc',
    many: 'promote_listing.insufficient.ac.3.or.more.listings.desc'
  },
  prime: {
    contact: 'promote_listing.contact.account.manager.desc',
    one: 'promote_listing.insufficient.pc.1.listing.desc',
    few: 'promote_listing.insufficient.pc.3.or.less.listings.desc',
    many: 'promote_listing.insufficient.pc.3.or.more.listings.desc'
  }
} as const

/** Returns a text that lists the campaigns that will stop for lack of credits, and says whom to contact. */
export function insufficientPcPromotedListingDesc(
  check: CreditCheck | null | undefined,
  formatMessage: FormatMessage,
  hasAdCredits: boolean
): string {
  const texts = textsFor[hasAdCredits ? 'ad' : 'prime']
  const contact = formatMessage({ id: texts.contact })
  if (!check) return contact

  const ids = Object.keys(check).filter(id => check[id]?.insufficientCredits)
  const descIds = ids
    .slice(0, 3)
    .map(id => ` [${id}]`)
    .join('')
  const describe = () => {
    const [listingId] = ids
    if (ids.length > 3) return formatMessage({ id: texts.many }, { descIds, amount: ids.length - 3 })
    if (ids.length !== 1 || !listingId) return formatMessage({ id: texts.few }, { descIds })
    const stopDate = dashedDateFormat(check[listingId]?.campaign?.stopDate)
    return formatMessage({ id: texts.one }, { listingId, stopDate })
  }
  return `${describe()}\n\n${contact}`
}
