import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { SingleChips } from '@vimble/packages/agent-profile/SingleChips'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface RegionFilterProps {
  onPress: () => void
  /** Postal districts of the selected region. Empty for all regions. */
  selectedRegion: string
  isLoading?: boolean
}

/** Button that opens the list of regions. */
export function RegionFilter({ onPress, selectedRegion, isLoading = false }: RegionFilterProps) {
  const t = useAgentsTranslation()
  return (
    <SingleChips disabled={isLoading} onSelectionChange={onPress}>
      <SingleChips.View value={selectedRegion} role="button" aria-checked={undefined} testID="region-filter">
        <SingleChips.View.PrefixIcon>
          <ChevronDownSmallOutline />
        </SingleChips.View.PrefixIcon>
        <SingleChips.View.Label>{selectedRegion || t('all_regions')}</SingleChips.View.Label>
      </SingleChips.View>
    </SingleChips>
  )
}
