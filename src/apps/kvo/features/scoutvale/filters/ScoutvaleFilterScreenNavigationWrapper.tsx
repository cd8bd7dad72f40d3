import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { SCOUTVALE_SEARCH_RESULT_SCREEN, SCOUTVALE_SEARCH_SCREEN } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { ScoutvaleFilterScreen } from './ScoutvaleFilterScreen'

export const ScoutvaleFilterScreenNavigationWrapper = observer(() => {
  const { scoutvaleStore } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { location } = scoutvaleStore.filters
  return (
    <ScoutvaleFilterScreen
      location={location}
      onShowProspects={params => navigation.navigate(SCOUTVALE_SEARCH_RESULT_SCREEN, { ...params })}
      onReset={() => scoutvaleStore.resetFilters()}
      onSearchFocus={() => navigation.navigate(SCOUTVALE_SEARCH_SCREEN, { initialValue: location })}
    />
  )
})
