/*
 * Creates signed JSON Web Tokens for agents and reads them back. `issue` signs a set of tokens
 * with `createToken`; `read` checks signature and expiry, and `redeem` builds on it to accept
 * refresh tokens only. Nothing is stored about issued tokens except a counter and, with single-use
 * refresh tokens, the ones already redeemed. The clock is passed in and returns milliseconds,
 * whereas lifetimes and claims are in seconds.
 */
import { createHmac, timingSafeEqual } from 'node:crypto'
import type { Agent } from '../data/types'

export interface Claims {
  jti: number
  use: 'access' | 'id' | 'refresh'
  /** Sembrio's tokens have neither `agentId` nor `userId`. */
  agentId?: number
  userId?: number
  /**
   * Present in every token, unlike `agentId`. `identifyAgent` finds the agent by it.
   */
  umstid: string
  region: string
  brand: string
  roles: string[]
  /** Unix time in seconds, like `exp`. */
  iat: number
  exp: number
}

const refreshLifetime = 30 * 24 * 3600

// Fixed, so that agents stay signed in when the sandbox restarts.
const secret = 'sandbox'

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')
const sign = (text: string) => createHmac('sha256', secret).update(text).digest()

/** Issues and verifies agents' tokens. */
export class Tokens {
  /**
   * Gives each token its own `jti`, so two tokens for the same agent differ even if they are
   * issued within the same second.
   */
  private issued = 0
  private used = new Set<string>()

  constructor(
    private readonly now: () => number,
    private readonly life: number,
    private readonly hasSingleUseRefreshTokens = false
  ) {}

  issue(agent: Agent) {
    const accessToken = this.createToken(agent, 'access', this.life)
    const refreshToken = this.createToken(agent, 'refresh', refreshLifetime)
    // Keeps the milliseconds that `createToken` rounds off, so this can be slightly later than
    // `exp`. At 1500 ms with a life of 60, it is 61.5 s, while `exp` is 61.
    const expiry = (life: number) => new Date(this.now() + life * 1000).toISOString()
    return {
      accessToken,
      refreshToken,
      // Sembrio's clients authenticate with the ID token.
      ...(agent.brand === 'sbo' && { idToken: this.createToken(agent, 'id', this.life) }),
      accessTokenExpiresAt: expiry(this.life),
      refreshTokenExpiresAt: expiry(refreshLifetime)
    }
  }

  /** Returns the claims of a refresh token. Undefined if the token is invalid or has been revoked. */
  redeem(token: string): Claims | undefined {
    const claims = this.read(token)
    // `read` returns a string for an expired or unknown token, hence the check for an object.
    // Access and ID tokens are refused here even while they are valid.
    if (typeof claims !== 'object' || claims.use !== 'refresh' || this.used.has(token)) return undefined
    if (this.hasSingleUseRefreshTokens) this.used.add(token)
    return claims
  }

  read(token: string): Claims | 'expired' | 'unknown' {
    const [header = '', payload = '', signature = ''] = token.split('.')
    const actual = Buffer.from(signature, 'base64url')
    const expected = sign(`${header}.${payload}`)
    // `timingSafeEqual` throws if the lengths differ, so compare them first. The payload is only
    // parsed once the signature matches, so arbitrary text gives "unknown" instead of a parse
    // error.
    if (actual.length !== expected.length || !timingSafeEqual(actual, expected)) return 'unknown'
    const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString())
    // A token has already expired at the exact moment of `exp`.
    return claims.exp * 1000 <= this.now() ? 'expired' : claims
  }

  private createToken(agent: Agent, use: Claims['use'], life: number): string {
    const iat = Math.floor(this.now() / 1000)
    const claims: Claims = {
      jti: ++this.issued,
      use,
      ...(agent.brand !== 'sbo' && { agentId: agent.id, userId: agent.userId }),
      umstid: agent.umstId,
      region: agent.country,
      brand: agent.brand,
      roles: agent.roles,
      iat,
      exp: iat + life
    }
    // The signature covers the encoded header and payload with the dot between them, exactly the
    // text that `read` puts together again.
    const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`
    return `${text}.${sign(text).toString('base64url')}`
  }
}
