import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { localize } from '../../../base/formats/localize'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { TextField } from '../../../kit/form/TextField'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { WebView } from '../../../kit/web/WebView'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

const CAPTION_LENGTH = 50

/** Shows a 360° photo in a player, with an editable caption. The caption is stored when the agent leaves the screen. */
export function EquirectangularPlayer() {
  const navigation = useNavigation<ScreenNavigation>()
  const { image } = useRoute<ScreenRoute<'EquirectangularPlayer'>>().params
  const keyboardHeight = useKeyboardHeight()
  const { equirectangular } = useAppContext().urls
  const { setModifiedEquirectangularImages } = useListingsCreation()
  const [caption, setCaption] = useState(localize(image.caption) ?? '')
  const typed = useRef<string>(undefined)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (typed.current === undefined) return
        const text = typed.current.trim()
        setModifiedEquirectangularImages([{ ...image, caption: { en_GB: text, ms_MY: text } }])
      }),
    [navigation, image, setModifiedEquirectangularImages]
  )
  const path = `/${image.uploadedPath?.replace(/^\//, '')}`
  const title = translate('equirectangular_image')
  return (
    <RootView enforcedBottomInset style={keyboardHeight > 0 && { paddingBottom: keyboardHeight }}>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} title={title} />
      <WebView title={title} urlString={equirectangular + encodeURIComponent(path)} style={styles.page} />
      <TextField
        label={translate('add_caption')}
        value={caption}
        maxLength={CAPTION_LENGTH}
        showRemainingCharacterCount
        onChangeText={text => {
          typed.current = text
          setCaption(text)
        }}
        style={styles.caption}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, caption: { margin: 16 } })
