import { injectViewId } from '@platform/react/injectViewId'
import { LongList } from '@vimble/list/LongList'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { useWindowDimensions, View } from 'react-native'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

const ROW = 48

interface BlockModalProps {
  title: string
  isVisible: boolean
  items: readonly string[]
  selected?: string
  onSelect: (item: string) => void
  onClose: () => void
}

/** Bottom sheet for dropdowns with many options. Closes after a selection. */
export function BlockModal({ title, isVisible, items, selected = '', onSelect, onClose }: BlockModalProps) {
  const { blockModalItem } = useStyles(StyleType.UnitInsight)
  const { height } = useWindowDimensions()
  const handleChange = (item?: string) => {
    if (item !== undefined) onSelect(item)
    onClose()
  }
  return (
    <BottomModalView scrollable={false} title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
      <RadioGroup value={selected} onValueChange={handleChange}>
        <View style={{ height: Math.min(items.length * ROW, height * 0.6) }}>
          <LongList
            data={items}
            extraData={selected}
            keyExtractor={item => item}
            renderItem={({ item }) => (
              <RadioGroup.Radio
                {...injectViewId('unit-option')}
                value={item}
                style={[blockModalItem, { height: ROW, paddingHorizontal: 0 }]}
              >
                <RadioGroup.Radio.Label numberOfLines={1}>{item}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            )}
          />
        </View>
      </RadioGroup>
    </BottomModalView>
  )
}
