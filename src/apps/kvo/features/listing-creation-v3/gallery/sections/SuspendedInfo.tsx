import { Text } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { NoData } from '../../../../kit/images/illustrations'

/** Shown instead of the preview when the listing is suspended. */
export function SuspendedInfo() {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.column}>
      <NoData style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" typography="label/m" style={styles.text}>
          {formatMessage({ id: 'module.preview.suspended_listing.headline' })}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.text}>
          {formatMessage({ id: 'module.preview.suspended_listing.message' })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center', gap: 20 },
  picture: { width: '100%', aspectRatio: 41 / 24 },
  texts: { alignItems: 'center', gap: 8 },
  text: { textAlign: 'center' }
})
