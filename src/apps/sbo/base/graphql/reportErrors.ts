import { ApolloLink } from '@apollo/client'
import { print } from 'graphql'
import { tap } from 'rxjs'
import { CrashReporter } from '../services/CrashReporter'
import { type GraphQLFault, markAsLost, toClientError } from './ClientError'

function report(operation: ApolloLink.Operation, name: string, errors?: readonly GraphQLFault[]) {
  const error = errors?.map(({ message, path }) => ({ message, path: path?.join(', ') }))
  const extras = { query: print(operation.query), variable: operation.variables, ...(error && { error }) }
  CrashReporter.reportHandledException(Object.assign(new Error(''), { name }), { extras })
}

/** Tells crash reporting of every failed operation, and marks what the transport has thrown. */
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
        const { message = '', statusCode } = toClientError(error).networkError ?? {}
        report(operation, statusCode === 401 ? '401 - Unauthenticated' : message)
      }
    })
  )
)
