import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { confirmBeforeUnload } from '@platform/navigation/confirmBeforeUnload'
import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import type { EventListing } from '../../base/analytics/EventFields'
import { useAppContext } from '../../base/app-context/AppContext'
import { referenceData } from '../../base/codes/referenceData'
import { showAlert } from '../../base/dialogs/showAlert'
import { localize } from '../../base/formats/localize'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import type { ScreenNavigation, ScreenRoute } from '../../base/navigation/Routes'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { TextInput } from '../../kit/form/TextInput'
import { Header } from '../../kit/header/Header'
import { Image } from '../../kit/images/Image'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { getSidewaysScale, useRotation } from './useRotation'

const CAPTION_LENGTH = 50

function log(eventLabel: string, listing?: EventListing | null) {
  const { event, eventCategory, eventAction, eventSource } = AnalyticsString
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.createListing,
    eventLabel,
    eventSource: eventSource.createListing,
    listing
  })
}

/** Shows a listing's photo in full screen. The agent can rotate it and add a caption. */
export function ImageEditor() {
  const navigation = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<'ImageEditor'>>()
  const { imageName, url, index, type, isEditable, listing, onSaveChanges } = params
  const { mediaApi } = useAppContext()
  const keyboardHeight = useKeyboardHeight()
  const { width, height, scale } = useWindowDimensions()
  const [frame, setFrame] = useState<{ width: number; height: number }>()
  const [size, setSize] = useState<{ width: number; height: number }>()
  const { rotation, rotateBy90, transform } = useRotation(getSidewaysScale(frame, size))
  const [firstCaption] = useState(() => localize(params.caption) ?? undefined)
  const [caption, setCaption] = useState(firstCaption)
  const [isEditingCaption, setEditingCaption] = useState(false)
  const [isDone, setDone] = useState(false)
  const [isStaying, setStaying] = useState(false)

  // If the photo had no caption, typing one and deleting it again still counts as a change.
  const isChanged = rotation !== 0 || caption !== firstCaption
  usePreventRemove(isChanged && !isDone, ({ data }) =>
    showAlert(
      translate('image_editor_dialog_title'),
      translate('image_editor_dialog_message'),
      [
        { text: translate('cancel'), style: 'cancel', onPress: () => setStaying(true) },
        { text: translate('ok'), onPress: () => navigation.dispatch(data.action) }
      ],
      { cancelable: false }
    )
  )
  useEffect(() => (isChanged && !isDone ? confirmBeforeUnload(() => true) : undefined), [isChanged, isDone])
  useEffect(() => {
    if (isDone) navigation.goBack()
  }, [isDone, navigation])

  const rotate = () => {
    if (listing?.status?.code === referenceData.statusCodes.draft) log(AnalyticsString.eventLabel.rotateImage, listing)
    rotateBy90()
  }
  const save = () => {
    if (isDone) return
    if (index !== -1) {
      onSaveChanges?.({
        imageName,
        isCoverImage: index === 0 && type === 'photos',
        index,
        rotate: rotation % 360,
        type,
        // Keep an unchanged caption, because its English and Malay texts may differ.
        caption: caption === firstCaption ? params.caption : { en_GB: caption, ms_MY: caption }
      })
      log(AnalyticsString.eventLabel.saveEditedImage, listing)
    }
    setDone(true)
  }

  return (
    <RootView enforcedBottomInset style={[styles.screen, keyboardHeight > 0 && { paddingBottom: keyboardHeight }]}>
      <DeepLinkHandler
        onReceived={navigation.goBack}
        clearContext={isStaying}
        onContextCleared={() => setStaying(false)}
      />
      <StatusBar barStyle="light-content" backgroundColor="#000000" />
      <Header navigation={navigation} headerLeftIcon="close" tintColor={Colors.white} style={styles.header} />
      <View style={styles.frame} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
        <Animated.View style={[styles.picture, { transform }]}>
          <Image
            source={{
              uri: url ?? mediaApi.fullImageUrl(imageName, null, width * scale, height * scale, true, isEditable)
            }}
            alt={caption}
            contentFit="contain"
            onLoad={({ source }) => setSize(source)}
            style={styles.picture}
          />
        </Animated.View>
      </View>
      {isEditable && isEditingCaption ? (
        <TextInput
          autoFocus
          aria-label={translate('add_caption')}
          placeholder={translate('add_caption')}
          placeholderTextColor={Colors.darkDivider}
          value={caption ?? ''}
          onChangeText={setCaption}
          maxLength={CAPTION_LENGTH}
          returnKeyType="done"
          onSubmitEditing={() => setEditingCaption(false)}
          onBlur={() => setEditingCaption(false)}
          style={styles.input}
        />
      ) : null}
      {isEditable && !isEditingCaption ? (
        <View style={styles.controls}>
          <Button
            title={caption || translate('add_caption')}
            textStyle={styles.text}
            onPress={() => setEditingCaption(true)}
          />
          <View style={styles.row}>
            {/* Sembrio's image service can only rotate the images that it stores. */}
            {url ? (
              <View />
            ) : (
              <Button
                title={translate('rotate')}
                iconStart="rotate"
                iconStyle={styles.text}
                textStyle={styles.text}
                onPress={rotate}
              />
            )}
            <Button.Contained title={translate('save_edited_image')} onPress={save} />
          </View>
        </View>
      ) : null}
    </RootView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#000000' },
  header: { backgroundColor: '#000000' },
  frame: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1 },
  controls: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { color: Colors.white },
  input: { minHeight: 48, marginHorizontal: 16, marginVertical: 8, color: Colors.white }
})
