import { injectViewId } from '@platform/react/injectViewId'
import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { Alert } from '@vimble/packages/kelvaro/Alert'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BOTTOM_TAB_HEIGHT } from '../../../kit/tab-bar/bottomTabHeight'
import { useStore } from '../../../stores/StoreProvider'
import { DownloadSuccessBottomSheet } from './DownloadSuccessBottomSheet'

const unconfirmedTexts = ['lead.download.unknown.title', 'lead.download.unknown.desc'] as const
const errors = {
  GENERIC: ['lead.download.generate.error.title', 'lead.download.generate.error.desc'],
  DOWNLOAD_FAILED: ['lead.download.error.title', 'lead.download.error.desc']
} as const

/** Result message of a leads export. */
export const DownloadAlert = observer(() => {
  const { downloadAlertState, hideDownloadAlert } = useStore().downloadLeadsService
  const { formatMessage } = useLocalize()
  const inset = useSafeAreaInsets().bottom
  const { isVisible, type, errorType } = downloadAlertState
  const isUnknown = type === 'unknown'
  const texts = isVisible
    ? (isUnknown && unconfirmedTexts) || (type === 'error' && errorType && errors[errorType])
    : undefined
  const [title, description] = texts ? texts.map(id => formatMessage({ id })) : []
  const { bottom, measure } = useSnackbarPosition({
    isShown: !!texts,
    usual: inset + BOTTOM_TAB_HEIGHT + 8,
    texts: [title, description]
  })
  return (
    <>
      <DownloadSuccessBottomSheet show={isVisible && type === 'success'} onCloseClick={hideDownloadAlert} />
      {texts && (
        <View role="alert" aria-live="assertive" style={[styles.place, { bottom }]} onLayout={measure}>
          <Alert {...injectViewId('download-alert')} color={isUnknown ? 'orange' : 'red'}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>{title}</Alert.Layout.Title>
              <Alert.Layout.BodyText numberOfLines={undefined}>{description}</Alert.Layout.BodyText>
            </Alert.Layout>
            <Alert.CloseButton onPress={hideDownloadAlert} />
          </Alert>
        </View>
      )}
    </>
  )
})

const styles = StyleSheet.create({ place: { position: 'absolute', left: 16, right: 16 } })
