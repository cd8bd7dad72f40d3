import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import { Checkbox } from '@vimble/packages/kelvaro/Checkbox'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../press/Touchable'
import type { MultiselectItem } from './MultiselectItem'

interface ListItemProps<Item> {
  item: Item
  isSelected: boolean | 'indeterminate'
  getItemDisplayName?: (item: Item) => string
  onPress?: (item: Item) => void
  id?: string
  divider?: boolean
}

function Row<Item extends MultiselectItem>({
  item,
  isSelected,
  getItemDisplayName,
  onPress,
  id,
  divider = false
}: ListItemProps<Item>) {
  const { spacing } = useVimble()
  const press = () => onPress?.(item)
  return (
    <>
      <Touchable
        role="checkbox"
        aria-checked={isSelected === 'indeterminate' ? 'mixed' : isSelected}
        id={id}
        onPress={press}
        style={[styles.row, { padding: spacing('x4') }]}
      >
        {item.colors && (
          <View style={styles.strip}>
            {item.colors.map((backgroundColor, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: colours can repeat
              <View key={index} style={[styles.band, { backgroundColor }]} />
            ))}
          </View>
        )}
        <Text
          {...injectViewId(id && `${id}-body`)}
          typography="body/s"
          style={[styles.text, { marginRight: spacing('x4') }]}
        >
          {getItemDisplayName ? getItemDisplayName(item) : (item.description ?? '')}
        </Text>
        {/* The whole row is the control, so the checkbox isn't a second one for screen readers. */}
        <Checkbox
          {...injectViewId(id && `${id}-checkbox`)}
          aria-hidden
          {...webProps({ inert: true })}
          checked={isSelected}
          onCheckedChange={press}
          style={styles.box}
        />
      </Touchable>
      {divider && <Divider {...injectViewId(id && `${id}-divider`)} style={{ marginVertical: spacing('x2') }} />}
    </>
  )
}

/** Selectable row. */
export const ListItem = memo(Row) as typeof Row

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  strip: { flexDirection: 'row', alignSelf: 'stretch', width: 35, marginRight: 8, borderRadius: 8, overflow: 'hidden' },
  band: { flex: 1 },
  text: { flex: 1 },
  // Cancel the checkbox's own touch area, because the agent can press the whole row.
  box: { margin: -10, alignSelf: 'center' }
})
