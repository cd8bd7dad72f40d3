import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { ErrorAlert } from '../../frame/ErrorAlert'

interface SuspendedAlertProps {
  /** Number of suspended photos. */
  photos: number
}

/** Alert on the preview if the listing has too few photos because some were suspended. */
export function SuspendedAlert({ photos }: SuspendedAlertProps) {
  const { formatMessage } = useLocalize()
  return (
    <ErrorAlert
      color="red"
      showPrefixIcon
      heading={formatMessage({ id: 'media_grid_section.validation.unable_to_publish.heading' })}
      description={formatMessage({ id: `summary.alert.description.${pluralSuffix(photos)}` }, { count: photos })}
      style={{ marginHorizontal: 16 }}
      dataAutomationId="images-suspended-alert"
    />
  )
}
