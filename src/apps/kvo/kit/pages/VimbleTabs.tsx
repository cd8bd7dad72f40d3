import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { ChoiceGroup, useChoiceKeys } from '@vimble/selection/controlKeys'
import { StyleSheet, type ViewProps } from 'react-native'

interface VimbleTabsProps extends Omit<ViewProps, 'id' | 'testID' | 'children'> {
  id?: string
  items: { text: string }[]
  selectedIndex: number
  /** Called on every press, even on the selected tab. */
  onTabChange: (index: number) => void
  isDisabled?: boolean
}

interface TabProps {
  index: number
  text: string
  isSelected: boolean
  isDisabled: boolean
  onPress: () => void
}

function Tab({ index, text, isSelected, isDisabled, onPress }: TabProps) {
  const { spacing } = useVimble()
  const selectedColor = isSelected ? 'text/active/tertiary' : 'text/inactive/primary'
  const borderWidth = isSelected ? 1 : 0
  return (
    <Surface.Pressable
      {...injectViewId(`tab-${index}`)}
      {...useChoiceKeys()}
      role="tab"
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      borderRadius="full"
      borderWidth={borderWidth}
      borderColor="border/active/tertiary"
      backgroundColor={isSelected ? 'fill/active/tertiary' : undefined}
      elevation={isSelected ? 'soft/down/small' : undefined}
      style={[styles.tab, { paddingHorizontal: spacing('x4', borderWidth) }]}
    >
      <Text typography="label/xs" color={isDisabled ? 'text/inactive/tertiary' : selectedColor} numberOfLines={1}>
        {text}
      </Text>
    </Surface.Pressable>
  )
}

/** Controlled tabs that look like pills. */
export const VimbleTabs = ({
  id,
  items,
  selectedIndex,
  onTabChange,
  isDisabled = false,
  style,
  ...rest
}: VimbleTabsProps) => (
  <Surface
    role="tablist"
    {...injectViewId(id)}
    {...rest}
    backgroundColor="fill/neutral/primary"
    borderRadius="full"
    style={[styles.row, style]}
  >
    <ChoiceGroup>
      {items.map(({ text }, index) => (
        <Tab
          // biome-ignore lint/suspicious/noArrayIndexKey: tabs have no ID, and keep their order
          key={index}
          index={index}
          text={text}
          isSelected={index === selectedIndex}
          isDisabled={isDisabled}
          onPress={() => onTabChange(index)}
        />
      ))}
    </ChoiceGroup>
  </Surface>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', maxWidth: '100%' },
  tab: { flexShrink: 1, minWidth: '10%', minHeight: 40, alignItems: 'center', justifyContent: 'center' }
})
