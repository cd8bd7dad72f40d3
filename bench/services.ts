import { setTimeout as wait } from 'node:timers/promises'
import { serve } from '@hono/node-server'
import { en as homeTexts } from '@kvo/features/home/texts/en'
import { en as loginTexts } from '@kvo/features/login/texts/en'
import type { Page } from '@playwright/test'
import { createSandbox } from '@sandbox/createSandbox'

// A port of its own, so that benchmarks don't use a sandbox that someone is working with.
const port = 4990
export const sandboxUrl = `http://localhost:${port}`

export async function serveSandbox() {
  const sandbox = createSandbox({ onRequest: () => {} })
  const services = { delay: 0, close: () => {} }
  const server = serve({
    fetch: async (request, bindings) => {
      await wait(services.delay)
      // biome-ignore lint/suspicious/noExplicitAny: over HTTP/1 the bindings are always those of HTTP/1
      return sandbox.fetch(request, bindings as any)
    },
    port
  })
  services.close = () => server.close()
  await new Promise<void>((resolve, reject) => server.once('listening', resolve).once('error', reject))
  return services
}

/** Signs in, and waits for the first widget of the home screen. */
export async function signIn(page: Page) {
  await page.getByLabel(loginTexts['login.username'], { exact: true }).fill('agent.sg@example.com')
  await page.getByLabel(loginTexts['login.password'], { exact: true }).fill('Dorvelle1')
  await page.keyboard.press('Enter')
  await page.getByText(homeTexts['home.my_listings']).waitFor()
}
