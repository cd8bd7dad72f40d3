import { createPerWorld } from '../createPerWorld'
import type { World } from '../data/World'
import { createPublicService } from '../service'

interface DownloadFile {
  name: string
  type: string
  content: string
}

const files = createPerWorld((): DownloadFile[] => [])

/** Returns a URL from which anybody can download the file. */
export function createDownload(world: World, file: DownloadFile): string {
  const id = files(world).push(file) - 1
  return `${world.address}/downloads/${id}/${encodeURIComponent(file.name)}`
}

export const downloads = createPublicService()

downloads.get('/:id/:name', c => {
  const file = files(c.var.world)[Number(c.req.param('id'))]
  if (!file) return c.notFound()
  return c.body(file.content, 200, {
    'content-type': file.type,
    'content-disposition': `attachment; filename="${file.name}"`
  })
})
