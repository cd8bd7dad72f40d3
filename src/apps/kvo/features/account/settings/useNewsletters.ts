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
  const showSnackbar = useShowSnackbar()
  /** Value that is being saved. Undefined otherwise. */
  const [pendingValue, setPendingValue] = useState<boolean>()
  const saved = !!profile.profileData.isNewsletterSubscriber

  const toggle = async () => {
    if (pendingValue !== undefined) return
    const { signInCount, data } = auth
    const { agentId, userId = agentId } = data?.user ?? {}
    const isNewsletterSubscriber = !saved
    setPendingValue(isNewsletterSubscriber)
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
          // Don't load this agent's profile after another agent has signed in, who would then see it.
          isDone: async () =>
            signInCount === auth.signInCount &&
            (await profile.fetchProfile({ agentId })) &&
            Boolean(profile.profileData.isNewsletterSubscriber) === isNewsletterSubscriber
        }),
      onSuccess: result => {
        if (result.outcome === 'done') {
          change(profile, { profileData: { ...profile.profileData, isNewsletterSubscriber } })
          // Load the profile again, because a request under way may return the old setting.
          void profile.fetchProfile({ agentId })
          return
        }
        logFailure('Error while saving the newsletters', result.error)
        showSnackbar(
          formatMessage({ id: `email_newsletter.${result.outcome === 'refused' ? 'not_saved' : 'unknown'}` })
        )
      }
    })
    setPendingValue(undefined)
  }
  return { isOn: pendingValue ?? saved, toggle }
}
