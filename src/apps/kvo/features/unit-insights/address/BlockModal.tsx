import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { RadioList } from '../sections/RadioList'

interface BlockModalProps {
  title: string
  isVisible: boolean
  items: readonly string[]
  selected?: string
  onSelect: (item: string) => void
  onClose: () => void
}

/** The list of a dropdown. A choice closes it. */
export const BlockModal = ({ title, isVisible, items, selected = '', onSelect, onClose }: BlockModalProps) => (
  <BottomModalView title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
    <RadioList
      data={items}
      selectedValue={selected}
      onSelect={item => {
        onSelect(item)
        onClose()
      }}
    />
  </BottomModalView>
)
