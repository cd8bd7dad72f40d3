import { showAlert } from '../dialogs/showAlert'
import { type ClientError, type GraphQLServiceError, toClientError } from '../graphql/ClientError'
import { translate } from '../texts/translate'
import { consolidateError, errorMessage } from './errorMessage'

const describe = ({ statusCode, errors }: GraphQLServiceError) =>
  statusCode && errors?.length
    ? consolidateError(statusCode, errors)
    : // The service's own message is for developers.
      { errorTitle: translate('error_title_sorry'), errorMessage: errorMessage(statusCode) }

const messageOfStatus = ({ networkError }: ClientError) => errorMessage(networkError?.statusCode)

/** Returns whether the error comes from the app's own code. Agents don't see such errors. */
const notValidError = (error?: unknown): boolean => {
  const { graphQLErrors, networkError } = toClientError(error)
  return !graphQLErrors && !networkError
}

/** Turns errors of GraphQL operations into messages for the agent. All functions accept any caught error. */
export const ApolloHelper = {
  notValidError,

  /**
   * Shows the error, or the given text, in an alert. `onDismiss` is called when the agent closes the alert, or at once
   * if there is nothing to show.
   */
  handleError(error: unknown, onDismiss: () => void = () => undefined): void {
    let title = ''
    let message = ''
    if (typeof error === 'string') message = error
    else {
      if (notValidError(error)) {
        onDismiss()
        return
      }
      const clientError = toClientError(error)
      const [first] = clientError.graphQLErrors ?? []
      if (first) ({ errorTitle: title, errorMessage: message } = describe(first))
      else message = messageOfStatus(clientError)
    }
    showAlert(
      title.trim() ? title : translate('error_title_sorry'),
      message || translate('error_reason_general'),
      [{ text: translate('ok'), onPress: onDismiss }],
      { cancelable: false }
    )
  },

  /** Returns the message to show on the screen itself, instead of in an alert. */
  getErrorMessage(error?: unknown): string {
    const clientError = toClientError(error)
    const { graphQLErrors = [] } = clientError
    if (graphQLErrors.length === 0) return messageOfStatus(clientError)
    const lines = graphQLErrors.map(each => describe(each).errorMessage || translate('error_reason_general'))
    return [...new Set(lines)].join('\n')
  },

  clean: <T>(value: T): T | null => value || null
}
