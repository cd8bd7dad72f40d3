import { numericIdOf } from '../leads/numericIdOf'
import { phoneNumber } from './makeAgents'
import { randomFrom } from './random'
import type { SampleSource } from './SampleSource'
import type { Agent, Lead, Listing } from './types'

const hour = 3600 * 1000

const messages = {
  SALE: [
    'Is this unit still available?',
    'Could I view it this Saturday?',
    'Is the price negotiable?',
    'How old is the renovation?'
  ],
  RENT: [
    'When could we move in?',
    'Are pets allowed?',
    'Is the rent negotiable for two years?',
    'Does it come with parking?'
  ]
}

const thaiMessages = {
  SALE: ['ยูนิตนี้ยังว่างอยู่ไหมคะ', 'ขอนัดดูห้องวันเสาร์นี้ได้ไหมครับ', 'ราคานี้ต่อรองได้ไหมคะ', 'รีโนเวทมานานหรือยังครับ'],
  RENT: ['ย้ายเข้าได้เมื่อไหร่คะ', 'เลี้ยงสัตว์ได้ไหมครับ', 'ถ้าเช่าสองปี ลดค่าเช่าได้ไหมคะ', 'มีที่จอดรถให้ไหมครับ']
}

/** Creates enquiries, newest first. Most are about the agent's listings, a few come from the agent's profile. */
export function makeLeads({ tables, now }: SampleSource, agent: Agent, listings: Listing[], count: number): Lead[] {
  const random = randomFrom(`leads of ${agent.username}`)
  const listingsOnlineAt = (time: string) =>
    listings.filter(({ firstPosted, expires = time }) => firstPosted && firstPosted <= time && time <= expires)
  const otherBrand = agent.brand === 'sbo' ? 'kvo' : 'sbo'
  let time = now
  return Array.from({ length: count }, (_, index) => {
    // Increase the time between leads, so that there are leads from today, this week and the months before. For
    // thousands of leads, limit the increase, so that they don't go back decades.
    time -= random.between(1, 3 + Math.floor(Math.min(index * 2, 6000 / count))) * hour
    const created = new Date(time).toISOString()
    const listing = index % 6 === 5 ? undefined : random.pick(listingsOnlineAt(created))
    const person = (index * 7) % tables.people.length
    const name = tables.people[person]!
    const phone = phoneNumber(tables, 500 + person)
    const email = index % 3 === 0 ? undefined : `${name.toLowerCase().replace(/[^a-z]+/g, '.')}@example.com`
    const channels = [
      'WHATSAPP',
      'WHATSAPP',
      'CALL',
      email ? 'EMAIL' : 'CALL',
      agent.country === 'th' ? 'LINE' : 'SMS'
    ] as const
    const isRead = index > 4 && random.next() < 0.8
    const lead: Lead = {
      id: numericIdOf(agent, count - index),
      agentId: agent.id,
      listingId: listing?.id,
      type: listing ? 'AGENT_LISTING' : 'AGENT_PROFILE',
      intent: listing ? (listing.type === 'SALE' ? 'BUY' : 'RENT') : random.pick(['SELL', 'LET', 'BUY'] as const),
      quality: random.pick(['HOT', 'WARM', 'WARM', 'COLD'] as const),
      channel: random.pick(channels),
      platform: random.pick(['WEB', 'IOS', 'ANDROID'] as const),
      brand: agent.otherBrandId && index % 4 === 1 ? otherBrand : agent.brand,
      isFromAgent: index % 7 === 3,
      name,
      // Sembrio's website accepts phone numbers without the country code, too.
      phone: agent.brand === 'sbo' && person % 5 === 1 ? phone.replace('+60', '0') : phone,
      email,
      message: listing && random.pick((agent.country === 'th' ? thaiMessages : messages)[listing.type]),
      created,
      updated: created,
      isRead,
      isContacted: isRead && random.next() < 0.6,
      labels: index % 9 === 2 ? [numericIdOf(agent, 1)] : []
    }
    return { ...lead, ...unusualLeads[index % 20] }
  })
}

const noContact = { phone: undefined, email: undefined }

/** Unusual properties of a few leads, by the lead's index modulo 20. */
const unusualLeads: Record<number, Partial<Lead>> = {
  3: { quality: 'HOT' },
  4: { quality: 'NEW' },
  7: { name: undefined, ...noContact, whatsappName: 'home.hunter', channel: 'WHATSAPP' },
  10: { ...noContact, channel: 'CALL' },
  13: { quality: 'OLD' },
  16: { name: undefined }
}
