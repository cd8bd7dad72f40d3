import { toClientError } from '../graphql/ClientError'

/** Returns whether a caught error means that the agent's subscription has expired. */
export const VerifyAccountExpired = (error?: unknown): boolean =>
  toClientError(error).graphQLErrors?.[0]?.errors?.[0] === 'EXPIRY_CUSTOMER'
