import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

interface NoResultsProps {
  onEnterAddress: () => void
  onSearchAgain: () => void
}

/** Shown when the search for a building finds nothing or fails, for example offline. */
export function NoResults({ onEnterAddress, onSearchAgain }: NoResultsProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  return (
    <View aria-live="polite" style={[styles.view, { paddingVertical: spacing('x4') }]}>
      <Text typography="label/l" style={styles.text}>
        {formatMessage({ id: 'location_search.modal.no_results.heading' })}
      </Text>
      <Text typography="label/xs" style={[styles.text, { marginTop: spacing('x2') }]}>
        {formatMessage({ id: 'location_search.modal.no_results.sub_heading' })}
      </Text>
      <Button
        {...injectViewId('location-search-enter-address')}
        type="secondary"
        onPress={onEnterAddress}
        style={[styles.button, { marginTop: spacing('x4') }]}
      >
        <Button.Text>{formatMessage({ id: 'location_search.modal.no_results.cta' })}</Button.Text>
      </Button>
      <Button {...injectViewId('location-search-again')} type="link" onPress={onSearchAgain}>
        <Button.Text>{formatMessage({ id: 'location_search.again' })}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  text: { textAlign: 'center' },
  button: { width: 300, maxWidth: '100%' }
})
