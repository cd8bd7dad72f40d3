import { callNumber, sendEmail } from '@platform/links/outsideLinks'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { WarningBulk } from '../../../kit/message/WarningBulk'
import { getContactNumber, getCustomerCareEmail } from '../../../kit/support/contacts'
import type { Listing } from '../../../stores/listings/Listing'
import { FAILURE_GROUP_DESCRIPTIONS_MAP, FAILURE_GROUP_TITLES_MAP } from './failureGroups'
import { ListingsGroup } from './ListingsGroup'
import { ResultFrame } from './ResultFrame'

interface RepostPartialSuccessProps {
  failedCount: number
  successListings: readonly Listing[]
  /** Failed listings by error code. */
  failedListings: Record<string, readonly Listing[]>
  onBackToListingButtonPress: () => void
}

/** Result of a batch in which some or all listings failed. */
export function RepostPartialSuccess({
  failedCount,
  successListings,
  failedListings,
  onBackToListingButtonPress
}: RepostPartialSuccessProps) {
  const { formatMessage } = useLocalize()
  const phone = (getContactNumber() ?? '').replaceAll(/[()]/g, '')
  const email = getCustomerCareEmail()
  const { Mail, Phone } = IconDorvelle.icons

  const titleOf = (code: string, amount: number) => {
    const title = FAILURE_GROUP_TITLES_MAP[code]
    return title ? formatMessage({ id: localeSingularOrMultiple(title, amount) }, { amount }) : ''
  }
  const descriptionOf = (code: string) => {
    const id = FAILURE_GROUP_DESCRIPTIONS_MAP[code]
    return id ? formatMessage({ id }, { phone }) : ''
  }
  return (
    <ResultFrame onBackToListingButtonPress={onBackToListingButtonPress}>
      {successListings.length > 0 && <ListingsGroup listings={successListings} isSuccess initialIsHiddenValue />}
      <WarningBulk
        id="repost-partial-success"
        title={formatMessage(
          { id: localeSingularOrMultiple('listings.partial_success_warning_title', failedCount) },
          { amount: failedCount }
        )}
        description={formatMessage({ id: 'listings.partial_success_warning_description' })}
        tip={[
          { text: phone, icon: Phone, onPress: () => void callNumber(phone) },
          { text: email, icon: Mail, onPress: () => void sendEmail(email) }
        ]}
      />
      {Object.entries(failedListings)
        .sort(([one], [other]) => Number(one) - Number(other))
        .map(([code, listings]) => (
          <ListingsGroup
            key={code}
            title={titleOf(code, listings.length)}
            description={descriptionOf(code)}
            listings={listings}
          />
        ))}
    </ResultFrame>
  )
}
