import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { photosOf } from './agentProfile'
import type { CustomerReview } from './reviews'

const criteria = [
  ['responsiveness', 'Responsiveness', 'How quickly the agent answers calls and messages.'],
  ['knowledge', 'Local knowledge', 'How well the agent knows the area, its prices and its homes.'],
  ['negotiation', 'Negotiation skills', 'How well the agent stood up for the customer when it came to the price.']
] as const

const time = (date?: string) => (date ? Date.parse(date) : undefined)

/** Converts a review to the format that the reviewed agent receives. */
export function reviewRecord(world: World, agent: Agent, review: CustomerReview) {
  const { id, customerName, rating, text, received, decided, status, reply, appeal, wasHidden, agency } = review
  const isRejected = status === 'REJECTED' || wasHidden
  const isGranted = status === 'SUSTAINED'
  return {
    recordId: id,
    customerName: customerName || null,
    receivedTime: time(received),
    ratings: [
      { identifier: 'overall', name: 'Overall rating', rating, reviewMessage: text },
      ...criteria.map(([identifier, name, description], index) => ({
        identifier,
        name,
        description,
        rating: Math.max(1, rating - (index % 2))
      }))
    ],
    replies: reply ? [{ reply: reply.text, replyDate: time(reply.date) }] : [],
    agentPhotoUrl: photosOf(world, agent)[0]?.mediaUrl ?? null,
    importedReviewMeta: agency ? { agency: { displayName: agency } } : undefined,
    challenge: appeal && {
      message: appeal.text,
      status: appeal.decided ? status : 'PENDING'
    },
    approvedTime: isRejected ? undefined : time(decided),
    rejectedTime: isRejected ? time(decided) : undefined,
    challengedTime: time(appeal?.date),
    challengeApprovedTime: isGranted ? time(appeal?.decided) : undefined,
    challengeRejectedTime: isGranted ? undefined : time(appeal?.decided)
  }
}
