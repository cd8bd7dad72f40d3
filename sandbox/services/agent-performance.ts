import { isOwnAccount } from '../auth/isOwnAccount'
import { reviews } from '../profiles/reviews'
import { refuse, service } from '../service'

export const agentPerformance = service()

/** What the customers of the agent gave on average, and how many did. */
agentPerformance.get('/v1/agent-feedback/agent/reviewOverview', c => {
  const { world, agent } = c.var
  if (!isOwnAccount(agent, c.req.query('agentId'))) {
    return refuse(c, 403, 'FORBIDDEN', 'These are the reviews of another agent')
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

/** The page on which customers read and write reviews of an agent. */
agentPerformance.get('/v1/agent-feedback-public/consumer/generateAgentUrl', c => {
  const { agent } = c.var
  if (!isOwnAccount(agent, c.req.query('agentId'))) {
    return refuse(c, 403, 'FORBIDDEN', 'These are the reviews of another agent')
  }
  const { origin } = new URL(c.req.url)
  return c.json({ responseData: `${origin}/marketplace-web/agents/${agent.id}/reviews`, statusInfo: {} })
})
