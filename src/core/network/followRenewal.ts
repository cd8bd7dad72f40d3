import { key } from '@core/container/container'
import type { Renewal, RenewalAnswer } from './renewSignIn'

/** All that the service says of a renewed sign-in. */
export type WholeRenewalAnswer = RenewalAnswer & { idToken?: string | null }

/**
 * Takes a renewed sign-in over into the flavour's own record. It is called when a renewal begins, so that it can tell
 * whether the record changes meanwhile, and what it gives when the tokens are there. Without the service's answer,
 * another tab or the flavour itself has renewed them.
 */
export type FollowRenewal = () => Promise<(renewal: Renewal, answer?: WholeRenewalAnswer) => Promise<void>>

export const followRenewalId = key<FollowRenewal>('followRenewal')
