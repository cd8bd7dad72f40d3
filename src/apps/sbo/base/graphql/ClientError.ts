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

/** A failed operation. A refusal may have both members, a fault of the app's own code has neither. */
export interface ClientError {
  graphQLErrors?: readonly GraphQLFault[]
  networkError?: { message: string; statusCode?: number }
}

const lost = new WeakSet<object>()

/** The transport has thrown it. A lost connection looks like a fault of the app's own code otherwise. */
export const markAsLost = (error: unknown): void => {
  if (typeof error === 'object' && error !== null) lost.add(error)
}

/** What a refusal says that did not come with a status of success. */
function faultsOf({ bodyText, statusCode }: ServerError): readonly GraphQLFault[] | undefined {
  try {
    const { errors } = JSON.parse(bodyText) as { errors?: GraphQLFault[] }
    return errors?.length ? errors.map(fault => ({ ...fault, statusCode: fault.statusCode ?? statusCode })) : undefined
  } catch {
    // A page, or nothing at all.
    return undefined
  }
}

/** Any failure of an operation in the one form that alerts and screens read. */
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
