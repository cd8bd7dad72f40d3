import type { CopyRefreshedTokens } from '@core/network/copyRefreshedTokens'
import { waitForPendingRequests } from './signedFetch'
import { readSignIn, refreshTokens, type SignIn } from './storedSignIn'

/** The sign-in before the last renewal. */
let renewed: SignIn | undefined

/** Copies tokens that the shared features have renewed into Sembrio's own record. */
export const copyRefreshedTokens: CopyRefreshedTokens = Object.assign(
  async () => {
    const before = await readSignIn()
    renewed = before
    return async ({ refreshToken: auth_rt }: { refreshToken: string }, answer?: Tokens) => {
      // Without a response, another tab or Sembrio itself has renewed the tokens, and stored all three.
      const { accessToken: auth_at, idToken } = answer ?? {}
      if (before && auth_at) await refreshTokens({ auth_at, auth_idt: idToken ?? auth_at, auth_rt }, before)
    }
  },
  { untilAnswered: async () => renewed && waitForPendingRequests(renewed) }
)

interface Tokens {
  accessToken?: string
  idToken?: string | null
}
