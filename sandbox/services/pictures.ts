import { randomFrom } from '../data/random'
import type { PictureKind } from '../data/Setting'
import { drawings } from '../drawings'
import { openService } from '../service'

export const pictures = openService()

/** A picture for any id, the same at every time. Sizes in the query change nothing: drawings fit any size. */
pictures.get('/:kind/:name', c => {
  const draw = drawings[c.req.param('kind') as PictureKind]
  if (!draw) return c.notFound()
  return c.body(draw(randomFrom(c.req.param('name'))), 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'public, max-age=86400'
  })
})
