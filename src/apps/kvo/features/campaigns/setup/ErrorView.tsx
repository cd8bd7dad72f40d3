import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { somethingWrong } from '../../../kit/images/emptyStates'

/** Message that a campaign couldn't be loaded. */
export function ErrorView() {
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('error-container')} role="alert" style={styles.box}>
      <Image id="error-image" source={somethingWrong} contentFit="contain" style={styles.picture} />
      <Text {...injectViewId('error-title')} typography="label/l" style={styles.text}>
        {formatMessage({ id: 'oops.sorry' })}
      </Text>
      <Text {...injectViewId('error-description')} typography="body/s" style={styles.text}>
        {formatMessage({ id: 'something.wrong.try.again.later' })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 200, height: 160 },
  text: { textAlign: 'center' }
})
