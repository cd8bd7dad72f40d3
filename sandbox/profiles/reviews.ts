import { createPerWorld } from '../createPerWorld'
import { randomFrom } from '../data/random'
import { Table } from '../data/Table'
import { countryTables } from '../data/World'

export interface CustomerReview {
  id: string
  agentId: number
  customerName: string
  title: string
  text: string
  /** From 1 to 5. */
  rating: number
  received: string
  /** When the moderators approved or rejected the review. */
  decided: string
  /** SUSTAINED means that the agent's appeal was granted, OVERRULED that it was rejected. */
  status: 'APPROVED' | 'CHALLENGED' | 'SUSTAINED' | 'OVERRULED' | 'REJECTED'
  /** Whether the agent features the review in the profile. There can be only one. */
  isFeatured: boolean
  reply?: { text: string; date: string }
  appeal?: { text: string; date: string; decided?: string }
  /** Whether the review was already hidden when the agent appealed against it. */
  wasHidden?: boolean
  /** Name of the agency from which the review was imported. */
  agency?: string
}

const day = 24 * 3600 * 1000
const week = 7 * day
/** Number of reviews for agents whose listings are only created at their first sign-in, by kind of agent. */
const lazyReviewCounts: Record<string, number> = { few: 1, hundreds: 150, thousands: 2000 }

export const reviews = createPerWorld(world => {
  const table = new Table<CustomerReview>()
  for (const agent of world.agents) {
    const listings = world.listingsOf(agent.id)
    const lazyCount = lazyReviewCounts[agent.username.split('.')[0]!]
    const amount = lazyCount ?? Math.floor(listings.length / 2)
    const random = randomFrom(`reviews of ${agent.username}`)
    const texts = agent.country === 'th' ? thai : english
    const { people, agencies } = countryTables[agent.country]
    let received = lazyCount
      ? world.started - 3 * week
      : Math.max(...listings.map(({ created }) => Date.parse(created)))
    for (let index = 0; index < amount; index++) {
      const [title, text, rating] = texts[index % texts.length]!
      const after = (days: number) => new Date(Math.min(received + days * day, world.started)).toISOString()
      table.add({
        id: `review-${agent.id}-${index + 1}`,
        agentId: agent.id,
        customerName: index % 11 === 6 ? '' : people[(index * 5) % people.length]!,
        title,
        text,
        rating,
        received: after(0),
        decided: after(1),
        status: 'APPROVED',
        isFeatured: index === 0,
        agency: index % 9 === 4 ? agencies[index % agencies.length]![0] : undefined,
        reply: index % 4 === 2 ? { text: agent.country === 'th' ? thanks.th : thanks.en, date: after(2) } : undefined,
        ...reviewHistories[index % 14]?.(after)
      })
      received -= random.between(1, 5) * (amount > 200 ? day : week)
    }
  }
  return table
})

const thanks = {
  en: 'Thank you for your trust. It was a pleasure to work with you, and I wish you many good years in your new home.',
  th: 'ขอบคุณที่ไว้วางใจครับ/ค่ะ ยินดีมากที่ได้ดูแล และขอให้มีความสุขกับบ้านหลังใหม่'
}

/** Special cases among the sample reviews, by the review's index: some were rejected, and some have an appeal. */
const reviewHistories: Record<number, (after: (days: number) => string) => Partial<CustomerReview>> = {
  4: after => ({ status: 'CHALLENGED', appeal: { text: 'I never met this customer.', date: after(3) } }),
  7: () => ({ status: 'REJECTED' }),
  9: after => ({
    status: 'SUSTAINED',
    appeal: { text: 'This is about another agent.', date: after(3), decided: after(8) }
  }),
  10: after => ({
    status: 'OVERRULED',
    appeal: { text: 'The flat was never on the market.', date: after(4), decided: after(9) }
  }),
  13: after => ({
    status: 'CHALLENGED',
    wasHidden: true,
    appeal: { text: 'Please show what this customer wrote.', date: after(3) }
  })
}

type Sample = [title: string, text: string, rating: number]

const english: Sample[] = [
  ['Sold above our asking price', 'Clear plan from the first day, and three good offers within two weeks.', 5],
  ['Patient with first-time buyers', 'Explained every step and never pushed us. We found a home we love.', 5],
  ['Quick and honest', 'Told us what the flat was really worth and rented it out in a week.', 4],
  ['Great with paperwork', 'Handled the bank and the lawyers for us while we were overseas.', 5],
  ['Good, though hard to reach', 'Knows the area well. Replies sometimes took a day.', 3],
  ['Found us the right school district', 'Listened to what the children need and shortlisted only homes that fit.', 5],
  ['Professional photos, many viewings', 'The listing looked wonderful and the viewings were well organised.', 4],
  ['Fair to both sides', 'The negotiation stayed friendly and we met in the middle.', 4],
  ['Would call again', 'Second sale together, and just as smooth as the first.', 5],
  ['Kept us informed', 'A short update every Friday, even when there was little to report.', 5],
  ['Not for us', 'We wanted more viewings than we got in the first month.', 2],
  ['Saved our timeline', 'Lined up the sale and the purchase so that we moved only once.', 5]
]

const thai: Sample[] = [
  ['ขายได้ราคาดีกว่าที่คิด', 'วางแผนชัดเจนตั้งแต่วันแรก มีคนเสนอราคาสามรายภายในสองสัปดาห์', 5],
  ['ใจเย็นและให้คำแนะนำดี', 'อธิบายทุกขั้นตอน ไม่เร่งรัด จนได้คอนโดที่ถูกใจ', 5],
  ['รวดเร็วและตรงไปตรงมา', 'บอกราคาตลาดจริง ปล่อยเช่าได้ภายในหนึ่งสัปดาห์', 4],
  ['ดูแลเอกสารครบ', 'ช่วยเรื่องธนาคารและการโอนทั้งหมด สะดวกมาก', 5],
  ['รู้จักทำเลดี แต่ตอบช้าบ้าง', 'ให้ข้อมูลย่านนี้ละเอียด แต่บางครั้งต้องรอคำตอบหนึ่งวัน', 3],
  ['ประทับใจมาก', 'นัดชมเป็นระบบ ตรงเวลา และติดตามงานจนจบ', 5]
]
