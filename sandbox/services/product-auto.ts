import { ownListing } from '../listings/posting'
import { watchedProducts } from '../listings/watchedProducts'
import { queryList } from '../queries'
import { service } from '../service'

export const productAuto = service()

/** Returns for each listing whether the agent gets a notification when a slot for the ad product is free. */
productAuto.get('/api/v1/product/:key/notificationStatus', c => {
  const watched = watchedProducts(c.var.world)
  const statuses = queryList(c, 'listingIds').map(id => [id, watched.has(`${id} ${c.req.param('key')}`)])
  return c.json(Object.fromEntries(statuses))
})

productAuto.post('/api/v1/product/:key/notifications', async c => {
  const { world, agent } = c.var
  const { listingIds, isEnabled } = await c.req.json()
  for (const id of listingIds) {
    const entry = `${id} ${c.req.param('key')}`
    if (!ownListing(world, agent, id)) continue
    if (isEnabled) watchedProducts(world).add(entry)
    else watchedProducts(world).delete(entry)
  }
  return c.json({ status: 0 })
})
