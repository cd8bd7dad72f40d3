import type { Context } from 'hono'
import { isOwnAccount } from '../auth/isOwnAccount'
import { reviewRecord } from '../profiles/reviewRecord'
import { reviews } from '../profiles/reviews'
import { errorResponse, type SignedInEnv, service } from '../service'

export const agentPerformance = service()

const pageSize = 10
const longestMessage = 200
const knownStatuses = ['APPROVED', 'REJECTED', 'CHALLENGED', 'SUSTAINED', 'OVERRULED']

/** Returns the agent's average rating and the number of reviews. */
agentPerformance.get('/v1/agent-feedback/agent/reviewOverview', c => {
  const { world, agent } = c.var
  if (!isOwnAccount(agent, c.req.query('agentId'))) {
    return errorResponse(c, 403, 'FORBIDDEN', 'These are the reviews of another agent')
  }
  const received = reviews(world).where(({ agentId }) => agentId === agent.id)
  const counted = received.filter(({ status }) => status === 'APPROVED')
  const sum = counted.reduce((total, { rating }) => total + rating, 0)
  return c.json({
    responseData: {
      averageRating: counted.length > 0 ? Math.round((sum / counted.length) * 10) / 10 : null,
      reviewsReceived: received.length,
      reviewsChallenged: received.filter(({ appeal }) => appeal).length
    },
    statusInfo: {}
  })
})

/** Returns the URL of the page on which customers read and write reviews of an agent. */
agentPerformance.get('/v1/agent-feedback-public/consumer/generateAgentUrl', c => {
  const { agent } = c.var
  if (!isOwnAccount(agent, c.req.query('agentId'))) {
    return errorResponse(c, 403, 'FORBIDDEN', 'These are the reviews of another agent')
  }
  const { origin } = new URL(c.req.url)
  return c.json({ responseData: `${origin}/marketplace-web/agents/${agent.id}/reviews`, statusInfo: {} })
})

/** Returns a page of the agent's reviews that have one of the requested statuses, newest first. */
agentPerformance.get('/v1/agent-feedback/agent/reviews', c => {
  const { world, agent } = c.var
  const { agentId, page = '0', region, status = '' } = c.req.query()
  if (!isOwnAccount(agent, agentId)) return errorResponse(c, 403, 'FORBIDDEN', 'These are the reviews of another agent')
  if (region !== agent.country.toUpperCase())
    return errorResponse(c, 400, 'REGION', 'The region is missing, or isn’t that of the agent')
  const statuses = status.split(', ')
  if (!statuses.every(each => knownStatuses.includes(each))) return errorResponse(c, 400, 'STATUS', 'No such status')
  const first = Number(page) * pageSize
  const found = reviews(world)
    .where(review => review.agentId === agent.id && statuses.includes(review.status))
    .sort((a, b) => b.received.localeCompare(a.received))
    .slice(first, first + pageSize)
  return c.json({
    responseData: { reviews: found.map(review => reviewRecord(world, agent, review)) },
    statusInfo: {}
  })
})

agentPerformance.put('/v1/agent-feedback/agent/review/reply', async c => {
  const { reply } = await c.req.json()
  const review = ownReview(c)
  if (!review) return errorResponse(c, 404, 'REVIEW_NOT_FOUND', 'The agent has no such review')
  if (!isMessage(reply)) return errorResponse(c, 422, 'MESSAGE', `A reply has 1 to ${longestMessage} characters`)
  if (review.reply) return errorResponse(c, 409, 'ALREADY_REPLIED', 'The agent has replied already')
  review.reply = { text: reply, date: c.var.clock.date().toISOString() }
  return c.json({ responseData: null, statusInfo: {} })
})

agentPerformance.put('/v1/agent-feedback/agent/review/challenge', async c => {
  const { message } = await c.req.json()
  const review = ownReview(c)
  if (!review) return errorResponse(c, 404, 'REVIEW_NOT_FOUND', 'The agent has no such review')
  if (!isMessage(message)) return errorResponse(c, 422, 'MESSAGE', `An appeal has 1 to ${longestMessage} characters`)
  if (review.appeal)
    return errorResponse(c, 409, 'ALREADY_APPEALED', 'The agent has appealed against this review already')
  review.appeal = { text: message, date: c.var.clock.date().toISOString() }
  review.wasHidden = review.status === 'REJECTED'
  review.status = 'CHALLENGED'
  return c.json({ responseData: null, statusInfo: {} })
})

function ownReview(c: Context<SignedInEnv>) {
  const review = reviews(c.var.world).get(c.req.query('reviewId'))
  return review?.agentId === c.var.agent.id ? review : undefined
}

const isMessage = (text: unknown) => typeof text === 'string' && text.trim() !== '' && text.length <= longestMessage
