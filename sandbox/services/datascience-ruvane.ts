import type { ModerationResponse } from '@service/datascience-ruvane/MediaModeratingApi'
import { errorResponse, service } from '../service'

export const datascienceRuvane = service()

/** Simulates the check of uploads: rejects files by their name, such as "phone-number.jpg" or "suspend.pdf". */
datascienceRuvane.on('POST', ['/agent-background/file', '/process-pdf/file'], async c => {
  const { file } = await c.req.parseBody()
  if (!(file instanceof File)) return errorResponse(c, 400, 'FILE_MISSING', 'The file is missing')
  const reason = /phone|suspend|watermark/i.exec(file.name)?.[0]
  const detections = reason ? [{ label: reason.toLowerCase(), confidence: 0.97 }] : []
  return c.json({ decision: reason ? 'suspend' : 'pass', detections } satisfies ModerationResponse)
})
