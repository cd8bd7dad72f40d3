import { createMiddleware } from 'hono/factory'
import type { Rejection } from '../auth/SignInAttempts'
import type { Tokens } from '../auth/Tokens'
import type { Agent } from '../data/types'
import { createPublicService, errorResponse, type OpenEnv } from '../service'

/** Default client ID and secret of the app. Builds can override them. */
export const sampleClient = { id: '5a9d0b0e-0000-4000-8000-000000000000', secret: 'sandbox' }

export const authentication = createPublicService()

export const knownClient = createMiddleware<OpenEnv>(async (c, next) => {
  if (c.req.header('x-clientid') !== sampleClient.id || c.req.header('x-clientsecret') !== sampleClient.secret) {
    return errorResponse(c, 401, 'INVALID_CLIENT', 'The client identification is missing or unknown')
  }
  await next()
})

const texts: Record<Rejection['name'], string> = {
  OTP_EXPIRED: 'The code has expired',
  INVALID_GRANT: 'The code is wrong',
  RATE_LIMIT: 'Too many codes were requested',
  ACCOUNT_LOCKOUT: 'Too many attempts have failed'
}

const errorBody = ({ name, failedCount }: Rejection) => ({
  error: { name, message: texts[name], failedLoginAttemptInfo: { failedCount } }
})

function signInResponse(tokens: Tokens, agent: Agent) {
  const { id, userId, umstId, username, email, firstName, lastName, fullName, roles } = agent
  return {
    ...tokens.issue(agent),
    user: { agentId: id, userId, umstid: umstId, username, email, firstName, lastName, fullName, roles }
  }
}

authentication.post('/v1/jwt/login', knownClient, async c => {
  const { username, password, grant_type } = await c.req.parseBody()
  const { world, signInAttempts, tokens } = c.var
  if (grant_type !== 'password')
    return errorResponse(c, 400, 'UNSUPPORTED_GRANT_TYPE', 'The grant type is not "password"')

  const name = String(username).trim().toLowerCase()
  const agent = world.agents.find(each => each.username === name)
  if (!agent) return errorResponse(c, 401, 'INVALID_CREDENTIAL', 'The user name or password is wrong')
  if (signInAttempts.isLocked(agent))
    return c.json(errorBody({ name: 'ACCOUNT_LOCKOUT', failedCount: signInAttempts.failureCount(agent) }), 403)
  if (password !== world.samplePassword) {
    const failedCount = signInAttempts.fail(agent)
    return errorResponse(c, 401, 'INVALID_CREDENTIAL', 'The user name or password is wrong', {
      failedLoginAttemptInfo: { failedCount }
    })
  }
  if (agent.codeChannels.length === 0) {
    signInAttempts.succeed(agent)
    return c.json(signInResponse(tokens, agent))
  }
  return c.json({ errors: [{ name: 'MFA_REQUIRED', ...signInAttempts.challenge(agent) }] })
})

authentication.post('/v1/mfa/verify', knownClient, async c => {
  const { token, otp } = await c.req.parseBody()
  const result = c.var.signInAttempts.verify(String(token), String(otp))
  return 'failedCount' in result ? c.json(errorBody(result), 400) : c.json(signInResponse(c.var.tokens, result))
})

authentication.post('/v1/mfa/resend', async c => {
  if (c.req.query('client_id') !== sampleClient.id)
    return errorResponse(c, 401, 'INVALID_CLIENT', 'The client is unknown')
  const { token } = await c.req.parseBody()
  const result = c.var.signInAttempts.resend(String(token))
  if (!result) return c.json({ success: true })
  return c.json(errorBody(result), result.name === 'RATE_LIMIT' ? 429 : 400)
})

authentication.post('/v1/jwt/refresh-token', knownClient, async c => {
  const { grant_type, refresh_token } = await c.req.parseBody()
  const { world, tokens } = c.var
  const claims = grant_type === 'refresh_token' ? tokens.redeem(String(refresh_token)) : undefined
  const agent = claims && world.agentByTrackingId(claims.umstid)
  if (!agent) {
    return errorResponse(c, 400, 'INVALID_GRANT', 'The refresh token is unknown or has expired')
  }
  // Leave out the agent's first and last name, which only the response to a login contains.
  const { id, umstId, username, roles } = agent
  return c.json({ ...tokens.issue(agent), user: { agentId: id, umstid: umstId, username, roles } })
})

for (const version of ['', '/v1']) {
  authentication.post(`${version}/otp/generate`, async c => {
    const { recipient, otpOptions } = await c.req.json()
    if (!recipient) return c.json({ status: 'error', error: 'The recipient is missing' })
    const otp_id = c.var.signInAttempts.sendMobileCode(String(recipient), otpOptions?.ttl ?? 300)
    return c.json({ status: 'success', otp_id })
  })

  authentication.post(`${version}/otp/verify`, async c => {
    const { otp_id, otp } = await c.req.json()
    const result = c.var.signInAttempts.verifyMobileCode(String(otp_id), String(otp))
    const errors = { wrong: 'INVALID_OTP', expired: 'OTP_EXPIRED' }
    return c.json(
      result === 'right' ? { status: 'success', otp_id } : { status: 'error', otp_id, error: errors[result] }
    )
  })
}
