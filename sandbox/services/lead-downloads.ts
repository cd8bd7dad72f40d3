import { createPerWorld } from '../createPerWorld'
import { csvOf, xlsxOf } from '../leads/leadFile'
import { errorResponse, service } from '../service'

export const leadDownloads = service()

const formats = {
  csv: { type: 'text/csv', make: csvOf },
  xlsx: { type: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', make: xlsxOf }
}

interface Download {
  agentId: number
  format: keyof typeof formats
  startDate: string
  leadType: string
}
const downloads = createPerWorld(() => new Map<string, Download>())

/** Creates a file of leads, and sends the agent a link to it. Expects { format, startDate, leadType }. */
leadDownloads.post('/v2/lead-management/downloads', async c => {
  const { world, agent, signInAttempts } = c.var
  const { format, startDate, leadType } = await c.req.json()
  if (!(format in formats) || Number.isNaN(Date.parse(startDate)) || !leadType) {
    return errorResponse(c, 400, 'INVALID_DOWNLOAD', 'A download names a format, a start date and the leads')
  }
  const known = downloads(world)
  const token = `leads-${agent.id}-${known.size + 1}`
  known.set(token, { agentId: agent.id, format, startDate, leadType })
  const site = `${world.address}/marketplace-web`
  signInAttempts.sendEmail(agent.email, `Your leads are ready: ${site}/lead-management?downloadToken=${token}`)
  return c.json({ isSuccess: true })
})

leadDownloads.get('/v2/lead-management/download', c => {
  const { world, agent } = c.var
  const download = downloads(world).get(c.req.query('token') ?? '')
  if (download?.agentId !== agent.id) return errorResponse(c, 404, 'DOWNLOAD_NOT_FOUND', 'There is no such file')
  const { format, startDate, leadType } = download
  const leads = world
    .leadsOf(agent.id)
    .filter(lead => lead.created >= startDate && leadType.split(',').includes(lead.type))
  const { type, make } = formats[format]
  return c.json({
    isSuccess: true,
    data: { name: `leads.${format}`, type, content: make(leads).toString('base64') }
  })
})
