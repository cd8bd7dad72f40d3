import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { IconButton } from '@vimble/packages/agent-profile/Button'
import { StyleSheet, View, type ViewProps } from 'react-native'
import type { DistrictGroup } from '../../parts/regions'
import { RegionFilter } from '../filters/RegionFilter'
import { RegionsModal } from '../filters/RegionsModal'
import { hasDistrictGroups } from '../marketArea'

interface FloatingMapNavigationProps extends Omit<ViewProps, 'children'> {
  onBackPress: () => void
  selectedRegion: Pick<DistrictGroup, 'id' | 'code'>
  onRegionChange: (code: string) => void
  onRegionPress: () => void
  isRegionsModalVisible: boolean
  onRegionModalClose: () => void
}

export function FloatingMapNavigation({
  onBackPress,
  selectedRegion,
  onRegionChange,
  onRegionPress,
  isRegionsModalVisible,
  onRegionModalClose,
  ...rest
}: FloatingMapNavigationProps) {
  const { spacing } = useVimble()
  return (
    <View {...rest}>
      <View style={[styles.row, { gap: spacing('x4') }]}>
        <IconButton
          type="primary"
          appearance="light"
          aria-label={a11yLabel('back')}
          testID="map-back"
          onPress={onBackPress}
        >
          <ArrowLeftOutline width={24} height={24} />
        </IconButton>
        {hasDistrictGroups && (
          <Surface backgroundColor="fill/static/primary" borderRadius="small">
            <RegionFilter selectedRegion={selectedRegion.id} onPress={onRegionPress} />
          </Surface>
        )}
      </View>
      <RegionsModal
        isVisible={isRegionsModalVisible}
        selectedRegion={selectedRegion.code}
        onRegionChange={onRegionChange}
        onClosePress={onRegionModalClose}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
