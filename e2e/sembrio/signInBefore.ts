import type { Page } from '@playwright/test'
import type { Sandbox } from '../../sandbox/createSandbox'

/** Signs a Sembrio agent in by the unencrypted record of earlier versions, which the app still reads. */
export async function signInBefore(page: Page, sandbox: Sandbox, kind = 'agent'): Promise<void> {
  const { accessToken, refreshToken, idToken } = sandbox.signIn(`${kind}.sembrio@example.com`)
  const record = JSON.stringify({ auth_at: accessToken, auth_idt: idToken, auth_rt: refreshToken })
  await page.addInitScript(text => {
    // Only do this once, so that agents who sign out stay signed out.
    if (sessionStorage.getItem('signed-in')) return
    sessionStorage.setItem('signed-in', 'yes')
    localStorage.setItem('AuthToken', text)
  }, record)
}
