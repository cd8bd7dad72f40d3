import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors'

/** What the service says of one thing that went wrong. */
export interface GraphQLFault {
  message: string
  path?: readonly (string | number)[]
  /** The status that the service gives it. */
  statusCode?: number
  /** Codes such as "EXPIRY_CUSTOMER". */
  errors?: string[]
}

/** A failed operation. A fault of the app's own code has neither member. */
export interface ClientError {
  graphQLErrors?: readonly GraphQLFault[]
  networkError?: { message: string; statusCode?: number }
}

const lost = new WeakSet<object>()

/** The transport has thrown it. A lost connection looks like a fault of the app's own code otherwise. */
export const markAsLost = (error: unknown): void => {
  if (typeof error === 'object' && error !== null) lost.add(error)
}

/** Any failure of an operation in the one form that alerts and screens read. */
export function toClientError(error: unknown): ClientError {
  if (CombinedGraphQLErrors.is(error)) return { graphQLErrors: error.errors as readonly GraphQLFault[] }
  if (typeof error !== 'object' || error === null) return {}
  if ('graphQLErrors' in error || 'networkError' in error) return error as ClientError
  if (!lost.has(error)) return {}
  const statusCode = ServerError.is(error) || ServerParseError.is(error) ? error.statusCode : undefined
  return { networkError: { message: (error as Error).message, ...(statusCode && { statusCode }) } }
}
