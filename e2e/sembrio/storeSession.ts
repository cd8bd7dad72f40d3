import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'

/** Stores a Sembrio session in the unencrypted format of earlier versions, so that the app starts signed in. */
export async function storeSession(page: Page, sandbox: Sandbox, kind = 'agent'): Promise<void> {
  const { accessToken, refreshToken, idToken } = sandbox.signIn(`${kind}.sembrio@example.com`)
  const record = JSON.stringify({ auth_at: accessToken, auth_idt: idToken, auth_rt: refreshToken })
  await page.addInitScript(text => {
    // Only do this once, so that agents who sign out stay signed out.
    if (sessionStorage.getItem('signed-in')) return
    sessionStorage.setItem('signed-in', 'yes')
    localStorage.setItem('AuthToken', text)
  }, record)
}
