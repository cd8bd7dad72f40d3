import { Button } from '@vimble/packages/listing-creation/Button'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Notice } from './Notice'

interface NoDataProps {
  isNew: boolean
  onRetry: () => void
}

/** Shown when the flow's data couldn't be loaded. */
export function NoData({ isNew, onRetry }: NoDataProps) {
  const { formatMessage } = useLocalize()
  return (
    <Notice
      heading={formatMessage({ id: isNew ? 'common.create_new_listing' : 'edit_listings.edit_header' })}
      message={formatMessage({ id: 'common.something_went_wrong' })}
    >
      <Button type="secondary" onPress={onRetry} style={{ width: '100%' }}>
        <Button.Text>{formatMessage({ id: 'posting.try_again' })}</Button.Text>
      </Button>
    </Notice>
  )
}
