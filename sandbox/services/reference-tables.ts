import { createHash } from 'node:crypto'
import type { Context } from 'hono'
import type { Country, Place } from '../data/types'
import type { World } from '../data/World'
import { codeLists } from '../listings/flowTables'
import { findMedia } from '../listings/media'
import { ownListing } from '../listings/posting'
import { type SignedInEnv, service } from '../service'
import { rejection } from './listing-management'

/** Service for the listing editors' large option tables, for new agencies, and for appeals against suspended media. */
export const referenceTables = service()

referenceTables.get('/v1/reference/listing', c =>
  tableResponse(c, codeLists(c.var.world, c.var.agent.country, c.req.query('locale') === 'th'))
)

referenceTables.get('/v1/reference/geo/hierarchy', c =>
  tableResponse(c, hierarchy(c.var.world, c.var.agent.country, c.req.query('language') === 'th'))
)

referenceTables.post('/v1/agency', async c => {
  const { world, agent } = c.var
  const { name, ceaLicenseNo } = await c.req.parseBody()
  if (!name) return c.json({ errors: ['The agency needs a name'] })
  const id = world.agencies.nextId()
  const licence = String(ceaLicenseNo ?? '')
  world.agencies.add({ id, country: agent.country, name: String(name), licence, address: '', logo: '' })
  return c.json({ id, name, ceaLicenseNo: licence })
})

referenceTables.post('/v1/media/moderation/status/:id/appeal', async c => {
  const { medium, listing } = findMedia(c.var.world, c.req.param('id')) ?? {}
  if (!medium || !ownListing(c.var.world, c.var.agent, listing?.id)) return rejection(c, 'There is no such media item')
  const { comment } = await c.req.json()
  const rejectAppeal = (text: string) => c.json({ status: 1, result: `Media id ${medium.id} ${text}` }, 400)
  if (!medium.suspension) return rejectAppeal('is not suspended')
  if (medium.suspension.appeal !== undefined) return rejectAppeal('was already appealed')
  medium.suspension.appeal = String(comment)
  return c.json({ status: 0, result: 'OK' })
})

/** Returns 304 if the client already has the same table. */
function tableResponse(c: Context<SignedInEnv>, table: object) {
  const tag = `"${createHash('sha1').update(JSON.stringify(table)).digest('hex')}"`
  if (c.req.header('if-none-match') === tag) return c.body(null, 304, { ETag: tag })
  return c.json(table, 200, { ETag: tag })
}

function hierarchy(world: World, country: Country, isThai: boolean) {
  const places = world.places.where(place => place.country === country)
  const name = ({ name: { en, th } }: Place) => (isThai && th) || en
  const within = (id: string) => places.filter(({ parentId }) => parentId === id)
  const regions = places.filter(({ parentId }) => !parentId)
  return Object.fromEntries(
    regions.map(region => [
      region.id,
      {
        region: name(region),
        districts: within(region.id).map(district => ({
          k: district.id,
          v: name(district),
          areas: within(district.id).map(area => ({ k: area.id, v: name(area) }))
        }))
      }
    ])
  )
}
