import { Alert } from '@vimble/packages/listing-creation/Alert'
import { StyleSheet } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

interface SuspendedAlertProps {
  photos: number
  minUnitPhotos: number
}

/** Too few photos are left that buyers can see. */
export function SuspendedAlert({ photos, minUnitPhotos }: SuspendedAlertProps) {
  const t = useTexts()
  const description =
    photos > 1 ? 'preview_suspended_alert_description_plural' : 'preview_suspended_alert_description_singular'
  return (
    <Alert color="red" testID="test-images-suspended-alert" style={styles.place}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title typography="label/m" color="fill/active/primary">
          {t('media_grid_section_validation_unable_to_publish_heading')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText typography="label/xs" color="fill/active/primary" numberOfLines={4}>
          {t(description, { count: photos, minUnitPhotos })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  )
}

const styles = StyleSheet.create({ place: { marginHorizontal: 16 } })
