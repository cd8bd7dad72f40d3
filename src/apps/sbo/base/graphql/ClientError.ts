import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors'

export interface GraphQLServiceError {
  message: string
  path?: readonly (string | number)[]
  /** Status code that the service assigns to this error. */
  statusCode?: number
  /** Codes such as "EXPIRY_CUSTOMER". */
  errors?: string[]
}

/**
 * A failed operation. `graphQLErrors` and `networkError` may both be set if the service responded with an error.
 * Neither is set for an error in the app's own code.
 */
export interface ClientError {
  graphQLErrors?: readonly GraphQLServiceError[]
  networkError?: { message: string; statusCode?: number }
}

const transportErrors = new WeakSet<object>()

/** Marks an error as thrown by the transport. Otherwise, a lost connection would look like a bug in the app. */
export const markTransportError = (error: unknown): void => {
  if (typeof error === 'object' && error !== null) transportErrors.add(error)
}

/** Returns the GraphQL errors in the body of a response with an error status. */
function errorsInBody({ bodyText, statusCode }: ServerError): readonly GraphQLServiceError[] | undefined {
  try {
    const { errors } = JSON.parse(bodyText) as { errors?: GraphQLServiceError[] }
    return errors?.length ? errors.map(each => ({ ...each, statusCode: each.statusCode ?? statusCode })) : undefined
  } catch {
    // The body isn't JSON: it is empty, or a web page.
    return undefined
  }
}

/** Converts any error of a GraphQL operation to a `ClientError`, which alerts and screens can read. */
export function toClientError(error: unknown): ClientError {
  if (CombinedGraphQLErrors.is(error)) return { graphQLErrors: error.errors as readonly GraphQLServiceError[] }
  if (typeof error !== 'object' || error === null) return {}
  if ('graphQLErrors' in error || 'networkError' in error) return error as ClientError
  if (!transportErrors.has(error)) return {}
  const statusCode = ServerError.is(error) || ServerParseError.is(error) ? error.statusCode : undefined
  const graphQLErrors = ServerError.is(error) ? errorsInBody(error) : undefined
  const networkError = { message: (error as Error).message, ...(statusCode && { statusCode }) }
  return { networkError, ...(graphQLErrors && { graphQLErrors }) }
}
