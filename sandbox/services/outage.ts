import { createPerWorld } from '../createPerWorld'
import { createPublicService } from '../service'

/** The current outage notice, if any. Tests can set one. */
export const noticeOf = createPerWorld(() => ({ current: undefined as object | undefined }))

export const outage = createPublicService()

outage.get('/outagecomm', c => {
  const { current } = noticeOf(c.var.world)
  return current ? c.json(current) : c.body(null, 204)
})
