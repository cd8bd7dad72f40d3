import { installUpdate } from '@platform/app/installUpdate'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Application } from '../../base/services/Application'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { IMAGES } from '../../kit/images/IMAGES'
import { Image } from '../../kit/images/Image'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

/** Blocks the app until the agent installs the latest version. */
export function ForceUpdate() {
  useEffect(Application.onJSBootstrapped, [])
  return (
    <RootView enforcedTopInset enforcedBottomInset>
      <ScrollView contentContainerStyle={styles.content}>
        <Image alt={Application.appName} source={IMAGES.brandingLogo} style={styles.logo} />
        <Text role="heading" style={styles.title}>
          {translate('force_update_title')}
        </Text>
        <Button.Contained title={translate('update')} onPress={() => void installUpdate()} style={styles.button} />
        <Image source={IMAGES.forceUpdateBackground} style={styles.picture} />
      </ScrollView>
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  logo: { width: 139, height: 34 },
  title: { ...Fonts.weight500_20, paddingHorizontal: 24, textAlign: 'center', color: Colors.text },
  button: { height: 48, minWidth: 200 },
  picture: { width: '100%', maxWidth: 480, aspectRatio: 4 / 3 }
})
