import { useLocalize } from '../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../base/dates/formats'
import { parseMultilanguageString } from '../../base/formats/parseMultilanguageString'
import { useStore } from '../../stores/StoreProvider'

/** Returns the agent's photo, name and account in the app's language. Use in observers only. */
export function useProfileSummary() {
  const { auth, profile } = useStore()
  const { formatMessage, locale } = useLocalize()
  const user = auth.data?.user
  const { photo, webUser } = profile.profileData
  const account = webUser?.accountRule?.description
  const packageEnd = webUser?.subscriptionEnd?.date
  const until =
    packageEnd &&
    `${formatMessage({ id: 'listings.until' })} ${formatISODateForCurrentLocale(packageEnd, 'DD MMM YYYY', locale)}`
  return {
    photo: photo?.[0],
    name: parseMultilanguageString(user?.fullName || user?.username, locale),
    account,
    until,
    packageStatus: until && [account, until].filter(Boolean).join(' ')
  }
}
