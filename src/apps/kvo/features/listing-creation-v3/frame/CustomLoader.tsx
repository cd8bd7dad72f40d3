import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { textIdOr } from '../../../base/localization/messages'
import { Loader, LoaderType } from '../../../kit/Loader'
import { useStoreValue } from '../store/useLcv3Store'

/** Loader that covers the whole flow, for example during a save. */
export function CustomLoader() {
  const { formatMessage } = useLocalize()
  const id = useStoreValue('app.loadingMessageId')
  return (
    <View style={styles.backdrop} {...injectViewId('custom-loader')}>
      <View style={styles.box}>
        <Loader size="large" type={LoaderType.Native} />
        <Text typography="label/l" color="text/static/primary" aria-live="polite">
          {formatMessage({ id: textIdOr(id, 'loader.loading'), defaultMessage: 'Loading' })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)'
  },
  box: { padding: 24, rowGap: 8, borderRadius: 16, alignItems: 'center', backgroundColor: '#1C1F22' }
})
