import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { LoaderContent } from '../LoaderContent'
import { ErrorView } from './ErrorView'

interface CampaignStateProps {
  hasFailed: boolean
  retry: () => void
}

/** Shown while a campaign loads, and after a failure. */
export function CampaignState({ hasFailed, retry }: CampaignStateProps) {
  const { formatMessage } = useLocalize()
  if (!hasFailed) return <LoaderContent />
  return (
    <View style={styles.box}>
      <ErrorView />
      <Button testID="campaign-retry" type="secondary" onPress={retry}>
        <Button.Text>{formatMessage({ id: 'common.retry' })}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ box: { alignItems: 'center', paddingBottom: 24 } })
