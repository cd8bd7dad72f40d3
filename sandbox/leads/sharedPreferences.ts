import { randomFrom } from '../data/random'
import type { Lead, LocalText } from '../data/types'
import type { World } from '../data/World'
import { formatAddress } from '../listings/texts'

const day = 86_400_000

const nationalities: Record<string, LocalText> = {
  sg: { en: 'Singaporean' },
  my: { en: 'Malaysian' },
  th: { en: 'Thai', th: 'ไทย' }
}
const occupations: LocalText[] = [
  { en: 'Nurse', th: 'พยาบาล' },
  { en: 'Engineer', th: 'วิศวกร' },
  { en: 'Teacher', th: 'ครู' }
]
const purposes: LocalText[] = [
  { en: 'To live in', th: 'อยู่อาศัยเอง' },
  { en: 'As an investment', th: 'ลงทุน' }
]
const furnishings: LocalText[] = [
  { en: 'Fully furnished', th: 'เฟอร์นิเจอร์ครบ' },
  { en: 'Unfurnished', th: 'ไม่มีเฟอร์นิเจอร์' }
]

/** Returns what enquirers have shared about themselves and what they want. Most enquirers leave some fields empty. */
export function sharedPreferences(
  world: World,
  lead: Lead,
  isThai: boolean
): Record<string, string | number | boolean | undefined> {
  const { country } = world.agents.get(lead.agentId)!
  const random = randomFrom(`wishes of ${lead.id}`)
  const text = ({ en, th }: LocalText) => (isThai && th) || en
  const inDays = (from: number, to: number) =>
    new Date(Date.parse(lead.created) + random.between(from, to) * day).toISOString().slice(0, 10)
  const listing = world.listings.get(lead.listingId)
  const common = {
    nationality: text(nationalities[country]!),
    ...(lead.message && { message: lead.message })
  }
  if (lead.intent === 'SELL') {
    const sold = random.pick(world.listingsOf(lead.agentId))
    // Some enquirers don't share the address of the home that they want to sell.
    const address = sold && random.next() < 0.7 ? { address: formatAddress(world, sold, isThai) } : {}
    return { ...common, ...address, propertySize: 1100, propertyAge: 8, sellDate: inDays(30, 120), negotiable: true }
  }
  const budget = listing ? { budget: Math.round(listing.price * 0.95) } : {}
  if (lead.intent === 'BUY') {
    return { ...common, ...budget, purpose: text(random.pick(purposes)), preApprovedLoan: random.next() < 0.5 }
  }
  return {
    ...common,
    ...budget,
    moveInDate: inDays(14, 90),
    leaseTerm: 12 * random.between(1, 2),
    numberOfOccupants: random.between(1, 5),
    pets: random.next() < 0.3,
    occupation: text(random.pick(occupations)),
    furnishingPreference: text(random.pick(furnishings))
  }
}
