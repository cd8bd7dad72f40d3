import { path } from '@core/network/path'
import { sendChange } from '@core/network/sendChange'
import { useState } from 'react'
import { agentApiUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { logFailure } from '../../../base/logging/logFailure'
import { addQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import { runRequest } from '../../../base/network/runRequest'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Returns the newsletter setting and a function to change it. Use in observers only. */
export function useNewsletters() {
  const { auth, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const tell = useShowSnackbar()
  /** Value that is being saved. Undefined otherwise. */
  const [wanted, setWanted] = useState<boolean>()
  const saved = !!profile.profileData.isNewsletterSubscriber

  const toggle = async () => {
    if (wanted !== undefined) return
    const { signInCount, data } = auth
    const { agentId, userId = agentId } = data?.user ?? {}
    const isNewsletterSubscriber = !saved
    setWanted(isNewsletterSubscriber)
    await runRequest({
      send: () =>
        sendChange({
          send: () =>
            NetworkService.patch(
              addQuery(path`/agent/${String(userId)}`, `locale=${locale}&region=${COUNTRY}`),
              { data: { isNewsletterSubscriber, audit: { userId } } },
              null,
              agentApiUrl(locale),
              'v3'
            ),
          // After another sign-in, don't load this agent's profile: the next agent would see it.
          isDone: async () =>
            signInCount === auth.signInCount &&
            (await profile.fetchProfile({ agentId })) &&
            Boolean(profile.profileData.isNewsletterSubscriber) === isNewsletterSubscriber
        }),
      onSuccess: settled => {
        if (settled.outcome === 'done') {
          change(profile, { profileData: { ...profile.profileData, isNewsletterSubscriber } })
          // Load the profile again, because a request under way may return the old setting.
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
