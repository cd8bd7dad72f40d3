import { Divider, Surface, Text, useVimble } from '@vimble/packages/listing-overview'
import { Modal } from '@vimble/packages/listing-overview/Modal'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { Fragment } from 'react'
import { Pressable, StyleSheet, type ViewStyle } from 'react-native'
import { BottomSheet } from '../BottomSheet'

interface FilterOptionModalProps {
  isVisible: boolean
  title: string
  options: { value: string; label: string }[]
  currentValue: string
  onClose: () => void
  onSelect: (value: string) => void
  /** Called once the bottom sheet has closed completely. */
  onHidden?: () => void
}

const radioStyle = themedStyle(
  ({ color }: Vimble, isSelected: boolean): ViewStyle => ({
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: isSelected ? 0 : 1,
    borderColor: color('border/active/primary'),
    backgroundColor: isSelected ? color('fill/active/primary') : undefined
  })
)

/** Lets the agent select one of a filter's values. */
export function FilterOptionModal(props: FilterOptionModalProps) {
  const { isVisible, title, options, currentValue, onClose, onSelect, onHidden } = props
  const vimble = useVimble()
  return (
    <BottomSheet isVisible={isVisible} title={title} onDismiss={onClose} onHidden={onHidden}>
      <Modal.Body role="radiogroup" aria-label={title} style={styles.body}>
        {options.map(({ value, label }, index) => (
          <Fragment key={value}>
            {index > 0 && <Divider />}
            <Pressable
              role="radio"
              aria-checked={value === currentValue}
              testID={`performance-filter-option-${value}`}
              style={styles.option}
              onPress={() => {
                onSelect(value)
                onClose()
              }}
            >
              <Surface style={radioStyle(vimble, value === currentValue)}>
                {value === currentValue && <Surface backgroundColor="fill/neutral/secondary" style={styles.dot} />}
              </Surface>
              <Text typography="body/s" style={styles.label}>
                {label}
              </Text>
            </Pressable>
          </Fragment>
        ))}
      </Modal.Body>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  body: { paddingVertical: 8 },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 12 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { flex: 1 }
})
