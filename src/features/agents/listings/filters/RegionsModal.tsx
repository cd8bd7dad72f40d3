import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { StyleSheet, View } from 'react-native'
import { regions } from '../../parts/regions'
import { VimbleBottomModalWrapper } from '../../parts/VimbleBottomModalWrapper'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface RegionsModalProps {
  isVisible: boolean
  onClosePress: () => void
  onRegionChange: (code: string) => void
  /** Code of the selected region. Empty for all regions. */
  selectedRegion: string
}

export function RegionsModal({ isVisible, onClosePress, onRegionChange, selectedRegion }: RegionsModalProps) {
  const t = useAgentsTranslation()
  return (
    <VimbleBottomModalWrapper
      isVisible={isVisible}
      id="regions"
      title={t('regions')}
      style={styles.sheet}
      onClosePress={onClosePress}
    >
      <View style={styles.rows}>
        <RadioGroup labelFirst value={selectedRegion} onValueChange={onRegionChange}>
          {[{ code: '', name: t('all_regions') }, ...regions].map(({ code, name }) => (
            <RadioGroup.Radio key={code} value={code} testID={`region-${code || 'all'}`}>
              <RadioGroup.Radio.Label>{name}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </View>
    </VimbleBottomModalWrapper>
  )
}

// The negative margin cancels out the radio rows' own padding at the sides.
const styles = StyleSheet.create({ sheet: { maxHeight: 612 }, rows: { marginHorizontal: -16 } })
