import type { FollowRenewal } from '@core/network/followRenewal'
import { untilAnswered } from './signedFetch'
import { readSignIn, renewTokens, type SignIn } from './storedSignIn'

/** The sign-in before the last renewal. */
let renewed: SignIn | undefined

/** Copies tokens that the shared features have renewed into Sembrio's own record. */
export const followRenewal: FollowRenewal = Object.assign(
  async () => {
    const before = await readSignIn()
    renewed = before
    return async ({ refreshToken: auth_rt }: { refreshToken: string }, answer?: Tokens) => {
      // Without a response, another tab or Sembrio itself has renewed the tokens, and stored all three.
      const { accessToken: auth_at, idToken } = answer ?? {}
      if (before && auth_at) await renewTokens({ auth_at, auth_idt: idToken ?? auth_at, auth_rt }, before)
    }
  },
  { untilAnswered: async () => renewed && untilAnswered(renewed) }
)

interface Tokens {
  accessToken?: string
  idToken?: string | null
}
