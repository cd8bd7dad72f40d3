import { storeSignIn } from '@sbo/base/sign-in/storedSignIn'
import { init } from '@sbo/base/texts/init'
import type { Sandbox } from '../createSandbox'
import type { Agent } from '../data/types'

/** Signs an agent of this kind in to Sembrio, and loads the app's texts. */
export async function signInToSembrio(sandbox: Sandbox, kind = 'agent'): Promise<Agent> {
  await init()
  const { agent, accessToken, refreshToken, idToken } = sandbox.signIn(`${kind}.sembrio@example.com`)
  await storeSignIn({ auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken! })
  return agent
}
