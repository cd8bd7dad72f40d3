import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { useAtom, useAtomValue } from 'jotai'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { activeListingClustersActionAtom, activeListingClustersResultAtom } from '../activeListingsAtoms'

/** Message on a map whose pins couldn't be loaded. */
export function PinsFailure({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [query, reload] = useAtom(activeListingClustersActionAtom)
  if (useAtomValue(activeListingClustersResultAtom).status !== 'failure') return null
  return (
    <Surface
      testID="map-pins-failure"
      role="alert"
      backgroundColor="fill/static/primary"
      borderRadius="medium"
      style={[styles.message, { padding: spacing('x3'), gap: spacing('x2') }, style]}
    >
      <Text typography="body/xs">{t('listings_map_failed')}</Text>
      <Button type="secondary" small testID="map-pins-retry" onPress={() => reload({ ...query })}>
        <Button.Text>{t('listings_map_retry')}</Button.Text>
      </Button>
    </Surface>
  )
}

const styles = StyleSheet.create({ message: { position: 'absolute', zIndex: 1, alignItems: 'center' } })
