import { toClientError } from '../../base/graphql/ClientError'
import { ERRORS } from './ERRORS'

export type Rejection = typeof ERRORS.PERMISSION_DENY_USING_CUSTOMER_TOOLS | typeof ERRORS.EXPIRY_CUSTOMER

const rejections: readonly (string | undefined)[] = [
  ERRORS.PERMISSION_DENY_USING_CUSTOMER_TOOLS,
  ERRORS.EXPIRY_CUSTOMER
]

/** Returns the code if the service rejects this agent. Undefined for all other errors, which may be temporary. */
export function rejectionOf(error: unknown): Rejection | undefined {
  const { statusCode, errors } = toClientError(error).graphQLErrors?.[0] ?? {}
  const code = errors?.[0]
  return statusCode === 403 && rejections.includes(code) ? (code as Rejection) : undefined
}
