import { toClientError } from '../../base/graphql/ClientError'
import { ERRORS } from './ERRORS'

export type Refusal = typeof ERRORS.PERMISSION_DENY_USING_CUSTOMER_TOOLS | typeof ERRORS.EXPIRY_CUSTOMER

const refusals: readonly (string | undefined)[] = [ERRORS.PERMISSION_DENY_USING_CUSTOMER_TOOLS, ERRORS.EXPIRY_CUSTOMER]

/** Returns the code if the service refuses this agent. Undefined for all other errors, which may be temporary. */
export function refusalOf(error: unknown): Refusal | undefined {
  const { statusCode, errors } = toClientError(error).graphQLErrors?.[0] ?? {}
  const code = errors?.[0]
  return statusCode === 403 && refusals.includes(code) ? (code as Refusal) : undefined
}
