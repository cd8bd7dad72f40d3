import type { Page } from '@playwright/test'
import type { Sandbox } from '../../sandbox/createSandbox'

/**
 * Signs an agent of Sembrio in before the page is opened, without the sign-in screens: records that an earlier version
 * of the app has left in the clear are still read.
 */
export async function signInBefore(page: Page, sandbox: Sandbox, kind = 'agent'): Promise<void> {
  const { accessToken, refreshToken, idToken } = sandbox.signIn(`${kind}.sembrio@example.com`)
  const record = JSON.stringify({ auth_at: accessToken, auth_idt: idToken, auth_rt: refreshToken })
  await page.addInitScript(text => {
    // Once: whoever signs out later stays so.
    if (sessionStorage.getItem('signed-in')) return
    sessionStorage.setItem('signed-in', 'yes')
    localStorage.setItem('AuthToken', text)
  }, record)
}
