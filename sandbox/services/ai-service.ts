import type { ImageAnalysis, VideoGenerationIntent } from '@service/ai-video/AiVideoApi'
import { createPerWorld } from '../createPerWorld'
import { randomFrom } from '../data/random'
import { ownListing } from '../listings/posting'
import { listingNotFound, service } from '../service'

/** IDs of listings for which the agent has requested a video. */
const requestedVideos = createPerWorld(() => new Set<number>())

/** What the service can recognize in a photo. */
const subjects = ['Living room', 'Master bedroom', 'Kitchen', 'Bathroom', 'Balcony', 'Dining area', 'Study', 'Pool']
const thaiSubjects = ['ห้องนั่งเล่น', 'ห้องนอนใหญ่', 'ห้องครัว', 'ห้องน้ำ', 'ระเบียง', 'มุมรับประทานอาหาร', 'ห้องทำงาน', 'สระว่ายน้ำ']

export const aiService = service()

aiService.use('/v1/:service{aivideo|image}/*', async (c, next) => {
  if (!ownListing(c.var.world, c.var.agent, c.req.query('listingId'))) {
    return listingNotFound(c)
  }
  await next()
})

aiService.get('/v1/aivideo/getVideoGenIntent', c => {
  const generateVideo = requestedVideos(c.var.world).has(Number(c.req.query('listingId')))
  return c.json({ generateVideo } satisfies VideoGenerationIntent)
})

aiService.get('/v1/aivideo/updateVideoGenIntent', c => {
  requestedVideos(c.var.world).add(Number(c.req.query('listingId')))
  return c.json({ generateVideo: true } satisfies VideoGenerationIntent)
})

/** Creates the video at once. Also replaces an earlier video, because its file may have been deleted. */
aiService.get('/v1/aivideo/requestRenderAsync', c => {
  c.var.world.listings.get(c.req.query('listingId'))!.aiVideo = 'tour.mp4'
  return c.json({ status: 'ACCEPTED' }, 202)
})

aiService.get('/v1/image/analyze', c => {
  const listing = c.var.world.listings.get(c.req.query('listingId'))!
  const photos = listing.media.filter(({ kind }) => kind === 'photo')
  const analyses = photos.map(({ id, caption }) => {
    const random = randomFrom(`photo ${id}`)
    const value = caption || random.pick(listing.country === 'th' ? thaiSubjects : subjects)
    return { id, analysisResult: { tag: { value, confidence: random.between(60, 99) } } }
  })
  return c.json(analyses satisfies ImageAnalysis[])
})
