import { signOut } from '../../base/sign-in/signOut'
import { alertNoPermission } from './alertNoPermission'
import { ERRORS } from './ERRORS'
import { refusalOf } from './refusalOf'

/** Signs out an agent whom the service refuses. Resolves to false for temporary failures. */
export async function onFetchUserError(error: unknown, setExpired: (isExpired: boolean) => void): Promise<boolean> {
  const refusal = refusalOf(error)
  if (!refusal) return false
  await signOut()
  if (refusal === ERRORS.EXPIRY_CUSTOMER) setExpired(true)
  else alertNoPermission()
  return true
}
