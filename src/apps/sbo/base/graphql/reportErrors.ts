import { ApolloLink } from '@apollo/client'
import { wasNeverSent } from '@core/network/mayHaveHappened'
import { print } from 'graphql'
import { tap } from 'rxjs'
import { CrashReporter } from '../services/CrashReporter'
import { type GraphQLFault, markAsLost, toClientError } from './ClientError'

function report(operation: ApolloLink.Operation, name: string, errors?: readonly GraphQLFault[]) {
  // Not every service knows what is asked for apart.
  if (operation.getContext().isApart) return
  const error = errors?.map(({ message, path }) => ({ message, path: path?.join(', ') }))
  // By these, agents look for a customer.
  const { freeText: _, consumerEmail: _email, consumerMobileHash: _mobile, ...variable } = operation.variables
  const extras = { query: print(operation.query), variable, ...(error && { error }) }
  CrashReporter.reportHandledException(Object.assign(new Error(''), { name }), { extras })
}

/** Tells crash reporting of every failed operation that an online phone has sent, and marks what the transport has thrown. */
export const reportErrors = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      next({ errors }) {
        if (!errors?.length) return
        const [first, ...others] = errors
        const name = others.length > 0 ? 'GraphQL Error' : `GraphQL Error - ${first!.message}`
        report(operation, name, errors as readonly GraphQLFault[])
      },
      error(error) {
        markAsLost(error)
        if (wasNeverSent(error)) return
        const { message = '', statusCode } = toClientError(error).networkError ?? {}
        report(operation, statusCode === 401 ? '401 - Unauthenticated' : message)
      }
    })
  )
)
