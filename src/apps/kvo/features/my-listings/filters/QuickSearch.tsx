import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { MultiselectOverlay } from '../selection/MultiselectOverlay'
import { QuickFilterType } from './QuickFilterType'

/** Button that opens and closes the search field. */
export const QuickSearch = observer(({ onFilterClose }: { onFilterClose?: (type: QuickFilterType) => void }) => {
  const { listings } = useStore()
  const { quickFilter: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { isSearchVisible } = listings
  const toggle = () => {
    onFilterClose?.(QuickFilterType.Search)
    listings.toggleQuickSearch()
  }
  return (
    <MultiselectOverlay>
      <Touchable
        id="quick-search"
        hitSlop={6}
        aria-expanded={isSearchVisible}
        accessibilityLabel={formatMessage({ id: 'listings.search' })}
        style={[styles.container, !isSearchVisible && styles.grayContainer]}
        onPress={toggle}
      >
        <IconDorvelle
          name={IconDorvelle.icons.Magnify}
          style={[styles.icon, { marginRight: 0 }, !isSearchVisible && styles.grayTitle]}
        />
      </Touchable>
    </MultiselectOverlay>
  )
})
