import { ApolloLink } from '@apollo/client'
import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { print } from 'graphql'
import { tap } from 'rxjs'
import { CrashReporter } from '../services/CrashReporter'
import { type GraphQLServiceError, markTransportError, toClientError } from './ClientError'

function report(operation: ApolloLink.Operation, name: string, errors?: readonly GraphQLServiceError[]) {
  // `tryReadSeparately` queries fields that some services don't support, so its errors are expected.
  if (operation.getContext().isSeparate) return
  const error = errors?.map(({ message, path }) => ({ message, path: path?.join(', ') }))
  // Leave out receipts, and the search terms that can identify a customer, such as the email address.
  const {
    freeText: _,
    consumerEmail: _email,
    consumerMobileHash: _mobile,
    receipt: _receipt,
    ...variable
  } = operation.variables
  const extras = { query: print(operation.query), variable, ...(error && { error }) }
  CrashReporter.reportHandledException(Object.assign(new Error(''), { name }), { extras })
}

function reportGraphQLErrors(operation: ApolloLink.Operation, errors: readonly GraphQLServiceError[]) {
  const [first, ...others] = errors
  report(operation, others.length > 0 ? 'GraphQL Error' : `GraphQL Error - ${first!.message}`, errors)
}

/**
 * Reports failed operations, unless the phone was offline. Also marks errors of the request itself, so that
 * `toClientError` can tell them from errors in the app's own code.
 */
export const reportErrors = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next({ errors }) {
        if (errors?.length) reportGraphQLErrors(operation, errors as readonly GraphQLServiceError[])
      },
      error(error) {
        markTransportError(error)
        if (wasNeverSent(error)) return
        const { networkError: { message = '', statusCode } = {}, graphQLErrors } = toClientError(error)
        if (statusCode === 401) report(operation, '401 - Unauthenticated')
        else if (graphQLErrors) reportGraphQLErrors(operation, graphQLErrors)
        else report(operation, message)
      }
    })
  )
)
