import { LoadingIndicator } from '@core/result-screens/LoadingIndicator'
import { reportUnexpected } from '@core/results/ObservableUseCase'
import type { CroppedPicture } from '@platform/photos/CroppedPicture'
import { cropPicture, pictureSize } from '@platform/photos/cropPicture'
import { useStore } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { useToast } from '../frame/useToast'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../navigation/useAgentsNavigation'
import { LeavingConfirmation } from '../parts/LeavingConfirmation'
import { parseFileInfo, rememberCroppedFile } from '../parts/pickedFiles'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { CropArea, type CropAreaHandle } from './CropArea'
import { cropCompleteCallbackAtom } from './cropCompleteCallbackAtom'
import type { Size } from './cropGeometry'

/** Lets the agent select the part of a photo to keep. */
export function CropImageScreen() {
  const params = useScreenParams(Screen.CropImage)
  const { imageUri, aspectRatio = [4, 3], buttonTitle, returnScreen, returnParams, showDiscardConfirmation } = params
  const t = useAgentsTranslation()
  const store = useStore()
  const navigation = useAgentsNavigation()
  const { showError } = useToast()
  const [imageSize, setImageSize] = useState<Size>()
  const area = useRef<CropAreaHandle>(null)
  const [isCropping, setCropping] = useState(false)
  /** Undefined until the photo has been cropped, null if that has failed. */
  const [cropped, setCropped] = useState<CroppedPicture | null>()

  // Keep the callback in the state, because the agent may return to this screen and crop again. Clear the atom, so that
  // a later crop of another photo doesn't call this callback.
  const [onComplete] = useState(() => store.get(cropCompleteCallbackAtom))
  useEffect(() => store.set(cropCompleteCallbackAtom, null), [store])

  // Disable the swipe back, because dragging the photo from the edge of the screen would trigger it.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation])

  useEffect(() => {
    let isOpen = true
    pictureSize(imageUri).then(
      size => isOpen && setImageSize(size),
      error => {
        reportUnexpected(error)
        if (!isOpen) return
        showError({ title: t('upload_photo_error'), message: t('crop_unreadable') })
        setCropped(null)
      }
    )
    return () => {
      isOpen = false
    }
  }, [imageUri, showError, t])

  // Navigate in an effect, after `LeavingConfirmation` has rendered with `isNeeded={false}`. Before that, it would
  // still ask the agent to confirm.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each cropped picture is handed over once
  useEffect(() => {
    if (cropped === null) navigation.goBack()
    if (!cropped) return
    onComplete?.(cropped)
    if (!returnScreen || !returnParams) return
    const data = { ...returnParams.data, ...cropped }
    navigation.replace(...([returnScreen, { ...returnParams, data }] as unknown as [typeof Screen.AgentProfile]))
  }, [cropped])

  const crop = async () => {
    if (!area.current || isCropping) return
    setCropping(true)
    try {
      const picture = await cropPicture(imageUri, area.current.framedPixels())
      rememberCroppedFile(picture.uri, parseFileInfo(imageUri).name)
      setCropped(picture)
    } catch (error) {
      reportUnexpected(error)
      showError({ title: t('crop_failed'), message: t('crop_failed_message') })
      setCropped(null)
    } finally {
      setCropping(false)
    }
  }
  return (
    <>
      <EditScreenWrapper
        theme="dark"
        isContentScrollable={false}
        header={{ title: t('crop_title'), titlePosition: 'left' }}
        footer={[
          {
            title: buttonTitle ?? t('crop_confirm'),
            testID: 'crop-confirm-button',
            loading: isCropping,
            disabled: !imageSize,
            onPress: crop
          }
        ]}
        style={!imageSize && styles.waiting}
      >
        {imageSize ? (
          <CropArea ref={area} uri={imageUri} picture={imageSize} aspectRatio={aspectRatio} />
        ) : (
          <LoadingIndicator />
        )}
      </EditScreenWrapper>
      <LeavingConfirmation
        isNeeded={showDiscardConfirmation === true && cropped === undefined}
        title={t('crop_discard_title')}
        description={t('crop_discard_description')}
      />
    </>
  )
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } })
