import { createPerWorld } from '../createPerWorld'
import { createPublicService } from '../service'

export const analyticsEvents = createPerWorld((): Record<string, unknown>[] => [])

export const analytics = createPublicService()

analytics.post('/v1/batch', async c => {
  const { batch = [] } = await c.req.json()
  analyticsEvents(c.var.world).push(...batch)
  return c.json({ success: true })
})
