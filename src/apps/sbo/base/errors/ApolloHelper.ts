import { showAlert } from '../dialogs/showAlert'
import { type ClientError, type GraphQLFault, toClientError } from '../graphql/ClientError'
import { translate } from '../texts/translate'
import { consolidateError, errorMessage } from './errorMessage'

const describe = ({ statusCode, errors }: GraphQLFault) =>
  statusCode && errors?.length
    ? consolidateError(statusCode, errors)
    : // Its own words are for developers.
      { errorTitle: translate('error_title_sorry'), errorMessage: errorMessage(statusCode) }

const messageOfStatus = ({ networkError }: ClientError) => errorMessage(networkError?.statusCode)

/** A fault of the app's own code, of which the agent hears nothing. */
const notValidError = (error?: unknown): boolean => {
  const { graphQLErrors, networkError } = toClientError(error)
  return !graphQLErrors && !networkError
}

/** What agents are told of failed operations. Each takes what was caught. */
export const ApolloHelper = {
  notValidError,

  /**
   * Says it in an alert, or what is given as a text. `onDismiss` is called when the agent has read it, or at once when
   * there is nothing to say: screens uncover their content then.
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

  /** For a line or a view of the screen's own. */
  getErrorMessage(error?: unknown): string {
    const clientError = toClientError(error)
    const { graphQLErrors = [] } = clientError
    if (graphQLErrors.length === 0) return messageOfStatus(clientError)
    const lines = graphQLErrors.map(each => describe(each).errorMessage || translate('error_reason_general'))
    return [...new Set(lines)].join('\n')
  },

  /** Nothing for what is empty, 0, false or missing. */
  clean: <T>(value: T): T | null => value || null
}
