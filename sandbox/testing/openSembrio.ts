import { createAppContext, VIEWER_ID_QUERY } from '@sbo/base/app-context/createAppContext'
import { createClient } from '@sbo/base/graphql/createClient'
import { followRenewal } from '@sbo/base/sign-in/followRenewal'
import { followSharedSignIn } from '@sbo/base/sign-in/followSharedSignIn'
import { leave } from '@sbo/base/sign-in/leave'
import { beginSignIn, readSignIn } from '@sbo/base/sign-in/storedSignIn'
import { KEY } from '@sbo/base/storage/KEY'
import { records } from '@sbo/base/storage/records'
import { init } from '@sbo/base/texts/init'
import { authenticate } from '@sbo/shell/start/authenticate'
import { askShared, type Page, untilDrawn } from './Page'

export async function open(): Promise<Page> {
  const { authenticator, apolloClientConfig } = createAppContext('production')
  const client = createClient(apolloClientConfig)
  let agent: string | undefined

  async function enter() {
    const user = (await readSignIn()) && (await authenticate(client, () => undefined))
    if (!user) return
    await untilDrawn()
    agent = user.email ?? undefined
    followSharedSignIn(String(user.id))
  }

  await init()
  await enter()
  return {
    agent: () => agent,
    hasEnded: async () => !!(await records.getItem(KEY.signInHasEnded)),
    async signIn(username) {
      await beginSignIn(await authenticator!.emailLogin(username, 'Dorvelle1'))
      await enter()
    },
    signOut: () => void leave(),
    ask: () =>
      Promise.all([client.query({ query: VIEWER_ID_QUERY, fetchPolicy: 'no-cache' }), askShared(followRenewal)])
  }
}
