import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors'

/** One error in a response of the GraphQL service. */
export interface GraphQLFault {
  message: string
  path?: readonly (string | number)[]
  /** Status that the service gives this error. */
  statusCode?: number
  /** Codes such as "EXPIRY_CUSTOMER". */
  errors?: string[]
}

/** A failed operation. A refusal may have both members, an error in the app's own code has neither. */
export interface ClientError {
  graphQLErrors?: readonly GraphQLFault[]
  networkError?: { message: string; statusCode?: number }
}

const lost = new WeakSet<object>()

/** Marks an error as thrown by the transport. Otherwise, a lost connection would look like a bug in the app. */
export const markAsLost = (error: unknown): void => {
  if (typeof error === 'object' && error !== null) lost.add(error)
}

/** Returns the GraphQL errors in the body of a response with an error status. */
function faultsOf({ bodyText, statusCode }: ServerError): readonly GraphQLFault[] | undefined {
  try {
    const { errors } = JSON.parse(bodyText) as { errors?: GraphQLFault[] }
    return errors?.length ? errors.map(fault => ({ ...fault, statusCode: fault.statusCode ?? statusCode })) : undefined
  } catch {
    // The body is a web page, or empty.
    return undefined
  }
}

/** Converts any error of an operation to the form that alerts and screens read. */
export function toClientError(error: unknown): ClientError {
  if (CombinedGraphQLErrors.is(error)) return { graphQLErrors: error.errors as readonly GraphQLFault[] }
  if (typeof error !== 'object' || error === null) return {}
  if ('graphQLErrors' in error || 'networkError' in error) return error as ClientError
  if (!lost.has(error)) return {}
  const statusCode = ServerError.is(error) || ServerParseError.is(error) ? error.statusCode : undefined
  const graphQLErrors = ServerError.is(error) ? faultsOf(error) : undefined
  const networkError = { message: (error as Error).message, ...(statusCode && { statusCode }) }
  return { networkError, ...(graphQLErrors && { graphQLErrors }) }
}
