import { injectViewId } from '@platform/react/injectViewId'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { Listing } from '../../../stores/listings/Listing'
import { ListingsGroup } from './ListingsGroup'
import { ResultFrame } from './ResultFrame'

interface RepostSuccessProps {
  listings: readonly Listing[]
  onBackToListingButtonPress: () => void
}

/** Result of a batch without failures. */
export function RepostSuccess({ listings, onBackToListingButtonPress }: RepostSuccessProps) {
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <ResultFrame onBackToListingButtonPress={onBackToListingButtonPress}>
      <IconDorvelle
        {...injectViewId('ok-circle-icon')}
        name={IconDorvelle.icons.OkCircled}
        style={[styles.successIcon, styles.centred]}
      />
      <Text role="heading" type={Text.types.H3} style={[styles.title, styles.centred]}>
        {formatMessage({ id: 'bulk_action.repost_done' })}
      </Text>
      <ListingsGroup listings={listings} isSuccess />
    </ResultFrame>
  )
}
