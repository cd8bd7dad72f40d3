import { createAppContext, VIEWER_ID_QUERY } from '@sbo/base/app-context/createAppContext'
import { createClient } from '@sbo/base/graphql/createClient'
import { copyRefreshedTokens } from '@sbo/base/sign-in/copyRefreshedTokens'
import { signOutAndRestart } from '@sbo/base/sign-in/signOutAndRestart'
import { readSignIn, storeSignIn } from '@sbo/base/sign-in/storedSignIn'
import { watchSharedSignIn } from '@sbo/base/sign-in/watchSharedSignIn'
import { KEY } from '@sbo/base/storage/KEY'
import { records } from '@sbo/base/storage/records'
import { init } from '@sbo/base/texts/init'
import { authenticate } from '@sbo/shell/start/authenticate'
import { type Page, requestAsSharedFeature, waitForRender } from './Page'

export async function open(): Promise<Page> {
  const { authenticator, apolloClientConfig } = createAppContext('production')
  const client = createClient(apolloClientConfig)
  let agent: string | undefined

  async function enter() {
    const user = (await readSignIn()) && (await authenticate(client, () => undefined))
    if (!user) return
    await waitForRender()
    agent = user.email ?? undefined
    watchSharedSignIn(String(user.id))
  }

  await init()
  await enter()
  return {
    agent: () => agent,
    isSessionEnded: async () => !!(await records.getItem(KEY.signInHasEnded)),
    async signIn(username) {
      await storeSignIn(await authenticator!.emailLogin(username, 'Dorvelle1'))
      await enter()
    },
    signOut: () => void signOutAndRestart(),
    sendRequest: () =>
      Promise.all([
        client.query({ query: VIEWER_ID_QUERY, fetchPolicy: 'no-cache' }),
        requestAsSharedFeature(copyRefreshedTokens)
      ])
  }
}
