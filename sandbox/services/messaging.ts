import type { ContentCard } from '@platform/messaging'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { takeNote } from '../notes'
import { perWorld } from '../perWorld'
import { openService, refuse } from '../service'

const day = 86_400

type Text = [title: string, description: string]

const texts: Record<'en' | 'th', Record<'ending' | 'leads' | 'photos', Text>> = {
  en: {
    ending: ['Three listings end this week', 'Extend them now and they keep their place in the search results.'],
    leads: ['Buyers answer quick replies', 'Agents who reply within an hour meet twice as many of their enquirers.'],
    photos: ['Show every room', 'Listings with ten photos or more are opened far more often.']
  },
  th: {
    ending: ['ประกาศ 3 รายการจะหมดอายุในสัปดาห์นี้', 'ต่ออายุตอนนี้เพื่อให้ประกาศยังอยู่ในผลการค้นหา'],
    leads: ['ผู้ซื้อชอบคำตอบที่รวดเร็ว', 'เอเจนต์ที่ตอบภายใน 1 ชั่วโมงได้นัดพบผู้สนใจมากกว่าเป็นสองเท่า'],
    photos: ['โชว์ให้ครบทุกห้อง', 'ประกาศที่มีรูป 10 รูปขึ้นไปมีคนเปิดดูมากกว่า']
  }
}

/** The cards of each agent, by the agent's identifier in the tracking services. */
export const contentCards = perWorld(world => new Map(world.agents.where(() => true).map(cardsOf(world))))

const cardsOf =
  (world: World) =>
  ({ umstId, country }: Agent): [string, ContentCard[]] => {
    const { ending, leads, photos } = texts[country === 'th' ? 'th' : 'en']
    const now = Math.floor(world.started / 1000)
    const card = (id: string, [title, cardDescription]: Text, age: number, more: ContentCard['extras'] = {}) => ({
      id: `${umstId}-${id}`,
      title,
      cardDescription,
      created: now - age,
      extras: {
        mobileIcon: 'NotificationBellActivityFill',
        widgetType: 'dorvelle_notifications_center',
        bu: 'dorvelle',
        marketplace: country,
        ...more
      }
    })
    return [
      umstId,
      [
        {
          ...card('ending', ending, 2 * day, {
            label: 'important',
            button1Label: country === 'th' ? 'ดูประกาศของฉัน' : 'See my listings',
            button1Behaviour: 'redirect'
          }),
          url: 'https://agents.example.com/listing?status_code=ACT',
          pinned: true
        },
        card('leads', leads, day / 4),
        { ...card('photos', photos, 6 * day), viewed: true },
        card('web', photos, day, { widgetType: 'web_banner' })
      ]
    ]
  }

export const messaging = openService()

messaging.post('/v1/aliases', takeNote)

messaging.get('/v1/users/:user/cards', c => {
  const cards = contentCards(c.var.world).get(c.req.param('user')) ?? []
  return c.json(cards.filter(({ dismissed }) => !dismissed))
})

messaging.post('/v1/users/:user/cards/:id/events', async c => {
  const { user, id } = c.req.param()
  const { event } = await c.req.json()
  const card = contentCards(c.var.world)
    .get(user)
    ?.find(each => each.id === id)
  if (!card || !['dismissed', 'clicked', 'viewed'].includes(event)) return refuse(c, 404, 'NOT_FOUND', 'No such card')
  Object.assign(card, { [event]: true })
  return c.json({ success: true })
})
