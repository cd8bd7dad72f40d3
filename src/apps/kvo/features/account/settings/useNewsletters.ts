import { path } from '@core/network/path'
import { useState } from 'react'
import { agentApiUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ask } from '../../../base/network/ask'
import { addQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import { isOutcomeUnknown } from '../../../base/network/RequestError'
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
    const { turn } = auth
    const agentId = auth.data?.user.agentId
    const isNewsletterSubscriber = !saved
    setWanted(isNewsletterSubscriber)
    await ask({
      send: () =>
        NetworkService.patch(
          addQuery(path`/agent/${String(agentId)}`, `locale=${locale}&region=${COUNTRY}`),
          { data: { isNewsletterSubscriber, audit: { userId: agentId } } },
          { headers: { 'Content-Type': 'application/json' } },
          agentApiUrl(locale),
          'v3'
        ),
      log: 'Error while saving the newsletters',
      onSuccess: () => {
        change(profile, { profileData: { ...profile.profileData, isNewsletterSubscriber } })
        // What is still being read may be older.
        void profile.fetchProfile({ agentId })
      },
      onFailure: async error => {
        if (isOutcomeUnknown(error)) await profile.fetchProfile({ agentId })
        if (turn !== auth.turn || profile.profileData.isNewsletterSubscriber === isNewsletterSubscriber) return
        tell(formatMessage({ id: 'email_newsletter.not_saved' }))
      }
    })
    setWanted(undefined)
  }
  return { isOn: wanted ?? saved, toggle }
}
