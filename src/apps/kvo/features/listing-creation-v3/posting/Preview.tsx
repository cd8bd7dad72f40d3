import { useLoadingCover } from '@platform/web-pages/useLoadingCover'
import { WebPage } from '@platform/web-pages/WebPage'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { Spinner, Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { livePreviewOf } from '../../../base/addresses/pageUrls'
import { MediaStatus } from '../../../base/constants/listingCodes'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { SuspendedAlert } from '../gallery/sections/SuspendedAlert'
import { SuspendedAlertModal } from '../gallery/sections/SuspendedAlertModal'
import { SuspendedInfo } from '../gallery/sections/SuspendedInfo'
import { MINIMUM_IMAGES } from '../gallery/uploads/mediaLimits'
import { useLcv3Selector, useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import { reloadPrices } from './reloadPrices'

/** The listing as buyers will see it. */
export function Preview() {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const isSuspended = useStoreValue('listing.data.statusCode') === ListingStatus.Suspended
  useEffect(() => void reloadPrices(store), [store])

  if (isSuspended) {
    return (
      <View style={[styles.page, styles.centred]}>
        <SuspendedInfo />
      </View>
    )
  }
  return (
    <View style={styles.page}>
      <Text typography="title/s" role="heading" style={styles.headline}>
        {formatMessage({ id: 'module.preview.headline' })}
      </Text>
      <SuspendedPhotos />
      <Page />
    </View>
  )
}

/**
 * Shows a dialog about photos that were suspended after the preview opened. The gallery has already reported earlier
 * ones.
 */
function SuspendedPhotos() {
  const { photos, isEnough } = useLcv3Selector(({ listing }) => {
    const { listing: all } = listing.data.media
    const photos = all.filter(({ statusCode }) => statusCode === MediaStatus.Suspended).length
    return { photos, isEnough: all.length - photos >= MINIMUM_IMAGES }
  })
  const [reportedPhotos, setReportedPhotos] = useState(photos)
  return (
    <>
      {photos > 0 && !isEnough && <SuspendedAlert photos={photos} />}
      {/* Only while enough photos are left, because the dialog says that the agent can go on. */}
      <SuspendedAlertModal
        isVisible={isEnough && photos > reportedPhotos}
        photos={photos}
        onClose={() => setReportedPhotos(photos)}
      />
    </>
  )
}

function Page() {
  const { formatMessage, locale } = useLocalize()
  const id = useStoreValue('listing.data.id')
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  useLoadingCover(state === 'loading', () => setState('shown'))
  if (!id) return null
  if (state === 'failed') {
    return (
      <View style={[styles.web, styles.message]}>
        <Text typography="body/s" style={styles.text}>
          {formatMessage({ id: 'module.preview.page_failed' })}
        </Text>
        <Button type="secondary" onPress={() => setState('loading')}>
          <Button.Text>{formatMessage({ id: 'posting.try_again' })}</Button.Text>
        </Button>
      </View>
    )
  }
  return (
    <View style={styles.web}>
      <WebPage
        source={{ uri: livePreviewOf(locale, id) }}
        title={formatMessage({ id: 'module.preview.page' })}
        onLoad={() => setState(before => (before === 'loading' ? 'shown' : before))}
        onError={() => setState('failed')}
        phone={{ nestedScrollEnabled: true }}
        style={styles.fill}
      />
      {state === 'loading' && (
        <View style={styles.loading}>
          <Spinner />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  /** The negative margin cancels the padding of the steps, so that the preview fills the width of the screen. */
  page: { flex: 1, gap: 16, marginHorizontal: -16 },
  centred: { justifyContent: 'center', paddingHorizontal: 16 },
  headline: { paddingHorizontal: 16 },
  web: { flexGrow: 1, minHeight: 480 },
  fill: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  message: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' }
})
