import { Alert } from '@vimble/packages/listing-creation/Alert'
import { StyleSheet } from 'react-native'
import { pluralSuffix } from '../../../gallery/pluralSuffix'
import { useTexts } from '../../../texts/useTexts'

interface SuspendedAlertProps {
  photos: number
  minUnitPhotos: number
}

/** Warns the agent that buyers can see too few of the photos. */
export function SuspendedAlert({ photos, minUnitPhotos }: SuspendedAlertProps) {
  const t = useTexts()
  return (
    <Alert color="red" testID="test-images-suspended-alert" style={styles.place}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title typography="label/m" color="fill/active/primary">
          {t('media_grid_section_validation_unable_to_publish_heading')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText typography="label/xs" color="fill/active/primary" numberOfLines={4}>
          {t(`preview_suspended_alert_description_${pluralSuffix(photos)}`, { count: photos, minUnitPhotos })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  )
}

const styles = StyleSheet.create({ place: { marginHorizontal: 16 } })
