import type { FollowRenewal } from '@core/network/followRenewal'
import { untilAnswered } from './signedFetch'
import { readSignIn, renewTokens, type SignIn } from './storedSignIn'

/** As the last renewal found it. */
let renewed: SignIn | undefined

/** Copies the tokens that the shared features have renewed into the flavour's own record. */
export const followRenewal: FollowRenewal = Object.assign(
  async () => {
    const before = await readSignIn()
    renewed = before
    return async ({ refreshToken: auth_rt }: { refreshToken: string }, answer?: Tokens) => {
      // Without an answer, whoever has renewed them has kept all three.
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
