/*
 * Shows the property types as a row of buttons that scrolls sideways. It holds no selection
 * itself: the parent passes in the current label and gets the pressed one back.
 */
import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { selectedProps } from '@vimble/foundation/selectedProps'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { ScrollView } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

/**
 * The order here is the order on screen.
 */
const tabs = ['lexmire.condo', 'lexmire.landed', 'lexmire.HDB'] as const

interface HEGWidgetTabsProps {
  currentTabName: string
  onTabPress: (label: string) => void
}

export function HEGWidgetTabs({ currentTabName, onTabPress }: HEGWidgetTabsProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  // The negative margin cancels the card's padding of the same size, so buttons scroll up to the
  // card's edges, while the inner padding keeps the first one aligned with the rest of the card.
  // Change it together with the padding in HEGWidget.
  const inset = spacing('x4')
  return (
    <ScrollView
      {...injectViewId('lexmire-heg-widget-tabs')}
      horizontal
      showsHorizontalScrollIndicator={hasMouse()}
      style={{ marginHorizontal: -inset, flexGrow: 0 }}
      contentContainerStyle={{ paddingHorizontal: inset, paddingVertical: spacing('x1'), gap: spacing('x2') }}
    >
      {tabs.map(id => {
        const label = formatMessage({ id })
        // Labels are compared after translation, so two tabs with the same text would both look
        // selected.
        const isSelected = label === currentTabName
        return (
          <Button
            key={label}
            small
            type={isSelected ? 'dark' : 'light'}
            {...selectedProps(isSelected)}
            onPress={() => onTabPress(label)}
          >
            <Button.Text>{label}</Button.Text>
          </Button>
        )
      })}
    </ScrollView>
  )
}
