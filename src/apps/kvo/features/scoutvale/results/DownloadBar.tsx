import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useStore } from '../../../stores/StoreProvider'
import { DownloadAddress } from '../ScoutvaleStore'
import { OptionsModal } from './OptionsModal'

/** Bar with a button to export the addresses of all prospects, in a file format that the agent selects. */
export const DownloadBar = observer(({ disabled }: { disabled: boolean }) => {
  const { scoutvaleStore } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { downloadFetchInfo, downloadFormat, showExportAddressModal } = scoutvaleStore
  const { isLoading, error, retry } = downloadFetchInfo
  const formats = Object.values(DownloadAddress).map(code => ({
    code,
    text: formatMessage({ id: `scoutvale.results.export.${code}` })
  }))
  return (
    <>
      <Surface
        backgroundColor="fill/neutral/secondary"
        elevation="soft/up/medium"
        style={{ padding: spacing('x4'), paddingBottom: bottom || spacing('x4') }}
        onLayout={useFooterLayout()}
      >
        {!!error && (
          <LoadFailure
            testID="scoutvale-export-failure"
            text="scoutvale.results.export_error"
            onRetry={() => void retry?.()}
          />
        )}
        <Button
          {...injectViewId('scoutvale-export')}
          disabled={disabled}
          loading={isLoading}
          onPress={() => scoutvaleStore.setShowExportAddressModal(true)}
        >
          <Button.Text>{formatMessage({ id: 'scoutvale.results.export' })}</Button.Text>
        </Button>
      </Surface>
      <OptionsModal
        title={formatMessage({ id: 'scoutvale.results.export' })}
        isVisible={showExportAddressModal}
        onClose={() => scoutvaleStore.setShowExportAddressModal(false)}
        options={formats}
        value={downloadFormat}
        onChange={scoutvaleStore.setDownloadFormat}
      >
        <Button
          {...injectViewId('scoutvale-export-download')}
          loading={isLoading}
          onPress={() => void scoutvaleStore.downloadAddresses()}
          style={{ marginTop: spacing('x4') }}
        >
          <Button.Text>{formatMessage({ id: 'scoutvale.results.export.download' })}</Button.Text>
        </Button>
      </OptionsModal>
    </>
  )
})
