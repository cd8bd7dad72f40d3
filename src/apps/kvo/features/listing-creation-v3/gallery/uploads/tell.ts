import type { AlertContent } from '../../../../base/contexts/useGlobalAlertVimble'
import type { MessageValues } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import type { Lcv3Store } from '../../store/Lcv3Store'

export const tellSuccess = ({ globals: { globalAlert, formatMessage } }: Lcv3Store, id: TextId): void =>
  globalAlert.show({ color: 'green', description: formatMessage({ id }), offsetBottomNav: true })

interface Failure extends AlertContent {
  headingId?: TextId
  values?: MessageValues
}

export function tellFailure(
  { globals: { globalAlert, formatMessage } }: Lcv3Store,
  id: TextId,
  { headingId = 'common.something_went_wrong', values, ...content }: Failure = {}
): void {
  globalAlert.show({
    color: 'red',
    heading: formatMessage({ id: headingId }, values),
    description: formatMessage({ id }),
    offsetBottomNav: true,
    ...content
  })
}
