import { key } from '@core/container/container'
import type { Renewal, RenewalAnswer } from './renewSignIn'

/** All that the service says of a renewed sign-in. */
export type WholeRenewalAnswer = RenewalAnswer & { idToken?: string | null }

/**
 * Takes a renewed sign-in over into the flavour's own record. It is called when a renewal begins, so that it can tell
 * whether the record changes meanwhile, and what it gives when the tokens are there. Without the service's answer,
 * another tab or the flavour itself has renewed them.
 */
export interface FollowRenewal {
  (): Promise<(renewal: Renewal, answer?: WholeRenewalAnswer) => Promise<void>>
  /**
   * Completes when the flavour has the answers to its own requests that are under way. One of them may renew the
   * sign-in, too, and then the refusal of the other renewal says nothing.
   */
  untilAnswered?(): Promise<unknown>
}

export const followRenewalId = key<FollowRenewal>('followRenewal')
