import { path } from '@core/network/path'
import { settle } from '@core/network/settle'
import { useState } from 'react'
import { agentApiUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { ask } from '../../../base/network/ask'
import { addQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import { useTell } from '../../../kit/message/useTell'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Whether the agent gets newsletters. For components that observe the stores. */
export function useNewsletters() {
  const { auth, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const tell = useTell()
  /** What is on its way to the service. */
  const [wanted, setWanted] = useState<boolean>()
  const saved = !!profile.profileData.isNewsletterSubscriber

  const toggle = async () => {
    if (wanted !== undefined) return
    const { turn, data } = auth
    const { agentId, userId = agentId } = data?.user ?? {}
    const isNewsletterSubscriber = !saved
    setWanted(isNewsletterSubscriber)
    await ask({
      send: () =>
        settle({
          send: () =>
            NetworkService.patch(
              addQuery(path`/agent/${String(userId)}`, `locale=${locale}&region=${COUNTRY}`),
              { data: { isNewsletterSubscriber, audit: { userId } } },
              null,
              agentApiUrl(locale),
              'v3'
            ),
          // Read later, this agent's profile would be shown to the next one.
          isDone: async () =>
            turn === auth.turn &&
            (await profile.fetchProfile({ agentId })) &&
            Boolean(profile.profileData.isNewsletterSubscriber) === isNewsletterSubscriber
        }),
      onSuccess: settled => {
        if (settled.outcome === 'done') {
          change(profile, { profileData: { ...profile.profileData, isNewsletterSubscriber } })
          // What is still being read may be older.
          void profile.fetchProfile({ agentId })
          return
        }
        logFailure('Error while saving the newsletters', settled.error)
        tell(formatMessage({ id: `email_newsletter.${settled.outcome === 'refused' ? 'not_saved' : 'unknown'}` }))
      }
    })
    setWanted(undefined)
  }
  return { isOn: wanted ?? saved, toggle }
}
