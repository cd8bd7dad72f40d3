import type { ApolloClient } from '@apollo/client'
import { showAlert } from '../../base/dialogs/showAlert'
import { toClientError } from '../../base/graphql/ClientError'
import { signOut } from '../../base/sign-in/signOut'
import { readSignIn } from '../../base/sign-in/storedSignIn'
import { translate } from '../../base/texts/translate'
import { USER_QUERY } from '../../base/user/USER_QUERY'
import type { UserRecord } from '../../base/user/UserRecord'
import { acceptViewer } from '../../features/sign-in/acceptViewer'
import { alertNoPermission } from '../../features/sign-in/alertNoPermission'
import { ERRORS } from '../../features/sign-in/ERRORS'
import { rejectionOf } from '../../features/sign-in/rejectionOf'

/** Resolves to the signed-in agent, or to false if they have to sign in again. Rejects if a retry may help. */
export async function authenticate(client: ApolloClient, alert = showAlert): Promise<UserRecord | false> {
  try {
    const wasAccepted = (await readSignIn())?.agentId !== undefined
    const { data } = await client.query({ query: USER_QUERY, fetchPolicy: 'no-cache', errorPolicy: 'none' })
    if (!data?.viewer) throw new Error('Missing user from response')
    // The last sign-in is incomplete, because the agent hasn't confirmed their email address. Let them sign in again,
    // which shows a message about the confirmation.
    if (!wasAccepted && !data.viewer.emailVerified) {
      await signOut()
      return false
    }
    if (data.viewer.permissions?.accessCustomerApp) return acceptViewer(data.viewer)
    alertNoPermission(alert)
    return false
  } catch (error) {
    if (toClientError(error).networkError?.statusCode === 401) return false
    const rejection = rejectionOf(error)
    if (!rejection) throw error
    await signOut()
    if (rejection === ERRORS.EXPIRY_CUSTOMER) {
      const [title, message] = [translate('expired_account_title'), translate('expired_account_description')]
      alert(title, message, [{ text: translate('ok') }], { cancelable: false })
    } else {
      alertNoPermission(alert)
    }
    return false
  }
}
