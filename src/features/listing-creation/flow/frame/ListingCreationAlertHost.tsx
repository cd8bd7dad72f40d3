import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { useAtom, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTexts } from '../../texts/useTexts'
import { hideStepAlertAtom, listingCreationAlertAtom, saveListingErrorAtom } from './stepAlertAtoms'

const alertDuration = 4000

/** Shows the editor's alert at the bottom of the screen. */
export function ListingCreationAlertHost({ numberOfLines = 3 }: { numberOfLines?: number }) {
  const t = useTexts()
  const margin = useVimble().spacing('x4')
  const [saveError, setSaveError] = useAtom(saveListingErrorAtom)
  const [alert, setAlert] = useAtom(listingCreationAlertAtom)
  const hide = useSetAtom(hideStepAlertAtom)
  const { isVisible, title, description, color = 'red' } = alert
  const { bottom: inset } = useSafeAreaInsets()
  const heading = title ?? t('missing_required_fields_title')
  const { bottom, measure } = useSnackbarPosition({
    isShown: isVisible,
    usual: inset + margin,
    texts: [heading, description]
  })

  useEffect(() => {
    if (!saveError) return
    setAlert({ isVisible: true, title: t('save_failed'), description: saveError, step: undefined, color: 'red' })
    setSaveError(null)
  }, [saveError, setAlert, setSaveError, t])

  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(hide, alertDuration)
    return () => clearTimeout(timer)
  }, [isVisible, hide])

  if (!isVisible) return null
  return (
    <Alert
      color={color}
      role="alert"
      aria-live="assertive"
      // The editor already has padding for the bottom inset.
      style={[styles.place, { left: margin, right: margin, bottom: bottom - inset }]}
      onLayout={measure}
    >
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title numberOfLines={1}>{heading}</Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={numberOfLines}>{description}</Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton onPress={hide} />
    </Alert>
  )
}

const styles = StyleSheet.create({ place: { position: 'absolute' } })
