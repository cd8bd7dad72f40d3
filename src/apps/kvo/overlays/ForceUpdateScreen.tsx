import { installNewestApp } from '@platform/installNewestApp'
import { SheetLayer } from '@vimble/bottom-sheet/SheetLayer'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../contexts/useLocalize'
import { Background } from '../kit/Background'
import { Logo } from '../kit/Logo'

const nothing = () => {}

/** Nothing leads away from it but the newest app. */
export function ForceUpdateScreen() {
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const titleID = useId()
  return (
    <SheetLayer titleID={titleID} onShow={nothing} onBack={nothing}>
      <Background style={[styles.screen, { paddingBottom: bottom + 24 }]}>
        <Logo />
        <View style={styles.texts}>
          <Text role="heading" nativeID={titleID} typography="title/s" color="text/static/primary">
            {formatMessage({ id: 'force_update.title' })}
          </Text>
          <Text typography="body/s" color="text/static/primary">
            {formatMessage({ id: 'force_update.description' })}
          </Text>
        </View>
        <Button type="light" onPress={() => void installNewestApp()}>
          <Button.Text>{formatMessage({ id: 'force_update.update' })}</Button.Text>
        </Button>
      </Background>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: 24, gap: 24 },
  texts: { flex: 1, justifyContent: 'flex-end', gap: 8 }
})
