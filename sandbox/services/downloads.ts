import { createPerWorld } from '../createPerWorld'
import type { World } from '../data/World'
import { createPublicService } from '../service'

interface Offered {
  name: string
  type: string
  content: string
}

const offered = createPerWorld((): Offered[] => [])

/** Returns a URL from which anybody can download the file. */
export function offerDownload(world: World, file: Offered): string {
  const id = offered(world).push(file) - 1
  return `${world.address}/downloads/${id}/${encodeURIComponent(file.name)}`
}

export const downloads = createPublicService()

downloads.get('/:id/:name', c => {
  const file = offered(c.var.world)[Number(c.req.param('id'))]
  if (!file) return c.notFound()
  return c.body(file.content, 200, {
    'content-type': file.type,
    'content-disposition': `attachment; filename="${file.name}"`
  })
})
