import type { DateValue } from '@core/dates/readDate'
import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'

interface ApplicationStatusDetailsProps {
  statusTimelineLabel?: string
  date?: DateValue | null
  notificationText?: string
}

export function ApplicationStatusDetails({
  statusTimelineLabel,
  date,
  notificationText
}: ApplicationStatusDetailsProps) {
  const { locale } = useLocalize()
  return (
    <>
      {statusTimelineLabel && date ? (
        <View>
          <Text typography="label/s">{statusTimelineLabel}</Text>
          <Text typography="body/s">{formatISODateForCurrentLocale(date, 'DD MMM YYYY', locale)}</Text>
        </View>
      ) : null}
      {notificationText ? <Text typography="body/s">{notificationText}</Text> : null}
    </>
  )
}
