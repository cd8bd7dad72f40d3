import type {
  AlternateDescription,
  AttemptDetail,
  DescriptionRequest,
  GeneratedDescription
} from '@service/experiment-agent/ChatGptApi'
import { isOwnAccount } from '../auth/isOwnAccount'
import { createPerWorld } from '../createPerWorld'
import type { Country } from '../data/types'
import { errorResponse, service } from '../service'

const totalAttempts = 10

/** How many texts were generated for each agent. */
const attempts = createPerWorld(() => new Map<number, number>())

export const experimentAgent = service()

experimentAgent.use('/v1/chatgpt/*', async (c, next) => {
  if (!isOwnAccount(c.var.agent, c.req.query('agentId'))) {
    return errorResponse(c, 403, 'FORBIDDEN', 'Agents use their own attempts only')
  }
  await next()
})

experimentAgent.post('/v1/chatgpt/listing-description', async c => {
  const { world, agent } = c.var
  const used = attempts(world).get(agent.id) ?? 0
  if (used >= totalAttempts) return errorResponse(c, 429, 'NO_ATTEMPTS_LEFT', 'The agent has used up all attempts')
  attempts(world).set(agent.id, used + 1)
  const request = (await c.req.json()) as DescriptionRequest
  // Remove the country code at the end of the address, which no agent would write in a text.
  const home = { ...request, address: request.address?.replace(/(^|, )[A-Z]{2}$/, '') }
  const text = agent.country === 'th' ? writeThai(home) : writeEnglish(home, agent.country)
  return c.json({ ...text, remainingAttempts: totalAttempts - used - 1, totalAttempts } satisfies GeneratedDescription)
})

experimentAgent.post('/v1/chatgpt/modify-headline-description', async c => {
  const { headline, description } = (await c.req.json()) as AlternateDescription
  return c.json({
    headline: `Now available: ${headline}`.slice(0, 70),
    description: `Looking for your next address? ${description}`
  } satisfies AlternateDescription)
})

experimentAgent.get('/v1/chatgpt/attempt-details', c => {
  const remainingAttempts = totalAttempts - (attempts(c.var.world).get(c.var.agent.id) ?? 0)
  return c.json({ remainingAttempts, totalAttempts } satisfies AttemptDetail)
})

function writeEnglish(
  { bedroom, bathroom, area, areaType, propertyType, address, saleType, availability }: DescriptionRequest,
  country: Country
) {
  // Convert the property type to lower case, except for abbreviations such as "HDB".
  const home = propertyType?.replace(/[A-Z][a-z]+/g, word => word.toLowerCase()) ?? 'home'
  const rooms = bedroom && bedroom > 0 ? `${bedroom}-bedroom ${home}` : home
  const offer = saleType === 'RENT' ? 'for rent' : 'for sale'
  const size = area ? ` of ${area.toLocaleString('en')} ${areaType ?? 'sqft'}` : ''
  const trains = country === 'sg' ? 'an MRT station' : 'a train station'
  return {
    headline: `Bright ${rooms} ${offer}`.slice(0, 70),
    text: [
      `Step into this bright and well-kept ${rooms}${size}${address && ` at ${address}`}.`,
      bathroom ? `It comes with ${bathroom} ${bathroom === 1 ? 'bathroom' : 'bathrooms'} and plenty of storage.` : '',
      `Schools, shops and ${trains} are all within easy reach, so daily life stays simple.`,
      availability ? `The home is available from ${availability}.` : '',
      'Get in touch today to arrange a viewing.'
    ]
      .filter(Boolean)
      .join(' ')
  }
}

function writeThai({ bedroom, bathroom, area, propertyType, saleType, address }: DescriptionRequest) {
  const offer = saleType === 'RENT' ? 'ให้เช่า' : 'ขาย'
  // The number of bedrooms is missing for offices, and 0 for studios.
  const rooms = bedroom && bedroom > 0 ? ` ${bedroom} ห้องนอน` : bedroom === 0 ? ' ห้องสตูดิโอ' : ''
  const home = `${offer} ${propertyType || 'ที่พักอาศัย'}${rooms}`
  return {
    headline: `${home} สภาพดี พร้อมเข้าอยู่`,
    text: [
      `${home}${bathroom ? ` ${bathroom} ห้องน้ำ` : ''}${area ? ` พื้นที่ ${area} ตารางเมตร` : ''}`,
      address && `ตั้งอยู่ที่ ${address}`,
      'ห้องสว่าง อากาศถ่ายเทดี ตกแต่งพร้อมเข้าอยู่ ใกล้รถไฟฟ้า โรงเรียน และห้างสรรพสินค้า เดินทางสะดวก',
      'สนใจนัดชมห้องจริงได้ทุกวัน'
    ]
      .filter(Boolean)
      .join(' ')
  }
}
