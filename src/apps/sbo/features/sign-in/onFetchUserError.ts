import { signOut } from '../../base/sign-in/signOut'
import { alertNoPermission } from './alertNoPermission'
import { ERRORS } from './ERRORS'
import { rejectionOf } from './rejectionOf'

/** Signs the agent out if the service rejects them. Resolves to false for temporary failures. */
export async function onFetchUserError(error: unknown, setExpired: (isExpired: boolean) => void): Promise<boolean> {
  const rejection = rejectionOf(error)
  if (!rejection) return false
  await signOut()
  if (rejection === ERRORS.EXPIRY_CUSTOMER) setExpired(true)
  else alertNoPermission()
  return true
}
