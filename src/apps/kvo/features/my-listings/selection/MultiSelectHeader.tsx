import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Animated } from 'react-native'
import { type FormatMessage, useLocalize } from '../../../base/contexts/useLocalize'
import { animation } from '../../../base/timing/animation'
import { StackHeader } from '../../../kit/header/StackHeader'
import { useMultiselectLimitAlert } from '../../../kit/listing-actions/useMultiselectLimitAlert'
import type { Listings } from '../../../stores/listings/Listings'
import { useStore } from '../../../stores/StoreProvider'
import { countSelected } from './selection'

const duration = 300
/** Vertical distance of the header from its final position, for the animation. */
const offset = new Animated.Value(0)
const headerStyle = {
  zIndex: 1,
  opacity: offset.interpolate({ inputRange: [-50, 0, 50], outputRange: [0, 1, 0] }),
  transform: [{ translateY: offset }]
}

export const getMultiselectTitle = (listings: Listings, formatMessage: FormatMessage): string =>
  listings.selected.isInitialMessageShown
    ? formatMessage({ id: 'listings.select_listing(s)' })
    : formatMessage({ id: 'common.count_selected' }, { amount: countSelected(listings) })

/** Header above the list while the agent selects listings. */
export const MultiSelectHeader = observer(() => {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const limitAlert = useMultiselectLimitAlert()
  const { isMultiselectMode, selected, dataTotal } = listings

  useEffect(() => {
    animation(offset, isMultiselectMode ? 0 : -50, duration).start()
  }, [isMultiselectMode])
  if (!isMultiselectMode) return null

  const hasSelected = countSelected(listings) > 0
  const selectAll = () => {
    if (dataTotal > selected.limit) limitAlert.show()
    listings.selectAll()
  }
  return (
    <Animated.View style={headerStyle}>
      <StackHeader
        id="multiselect-header"
        title={getMultiselectTitle(listings, formatMessage)}
        rightButtonTitle={formatMessage({ id: hasSelected ? 'listings.unselect_all' : 'listings.select_all' })}
        isRightButtonDisabled={() => false}
        withBottomBorder
        onClosePress={() => animation(offset, 50, duration).start(() => listings.disableMultiselectMode())}
        onRightButtonPress={hasSelected ? listings.unselectAll : selectAll}
      />
    </Animated.View>
  )
})
