import { toClientError } from '../graphql/ClientError'

/** Whether an operation has failed because the agent's subscription is over. It takes what was caught. */
export const VerifyAccountExpired = (error?: unknown): boolean =>
  toClientError(error).graphQLErrors?.[0]?.errors?.[0] === 'EXPIRY_CUSTOMER'
