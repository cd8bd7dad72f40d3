import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface SelectionItem {
  title?: string
  description?: string
}

interface SelectionRowLayoutProps extends SelectionItem {
  id?: string
  /** Shown side by side instead of `title` and `description`. */
  items?: readonly SelectionItem[]
  /** Handler of the add button, which only appears if `addTitle` is set, too. */
  onAddPress?: () => void
  addTitle?: string
  isLast?: boolean
  children?: ReactNode
}

/** Row with the current selection and a button to add more. */
export function SelectionRowLayout({
  id,
  items,
  title,
  description,
  onAddPress,
  addTitle,
  isLast = false,
  children
}: SelectionRowLayoutProps) {
  const { colors } = useTheme()
  const key = (title || items?.[0]?.title || '').replace(' ', '-')
  const partId = (before: string, after: string) => id && `${before}${id}-${after}-${key}`

  const entry = (item: SelectionItem) => (
    <View {...injectViewId(partId('', 'title-container'))} style={styles.entry}>
      <Text id={partId('', 'title')} type={Text.types.BodyRegular2}>
        {item.title ?? ''}
      </Text>
      {item.description ? (
        <Text id={partId('no-', 'text')} type={Text.types.BodySmall1} style={{ color: colors.textThird }}>
          {item.description}
        </Text>
      ) : null}
    </View>
  )
  return (
    <View
      {...injectViewId(partId('', 'container'))}
      style={[styles.container, !isLast && [styles.notLast, { borderBottomColor: colors.border }]]}
    >
      {items ? (
        <View style={styles.items}>
          {items.map(item => (
            <View key={`${item.title} ${item.description}`} style={styles.item}>
              {entry(item)}
            </View>
          ))}
        </View>
      ) : (
        entry({ title, description })
      )}
      {children}
      {onAddPress && addTitle ? (
        <Touchable id={partId('add-', 'cta')} activeOpacity={0.7} style={styles.add} onPress={onAddPress}>
          <IconDorvelle
            {...injectViewId(partId('add-', 'add-icon'))}
            name={IconDorvelle.icons.OutlinePlus}
            style={[styles.addIcon, { color: colors.link }]}
          />
          <Text id={partId('add-', 'text')} type={Text.types.Button2} style={{ color: colors.link }}>
            {addTitle}
          </Text>
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { paddingVertical: 16, rowGap: 8 },
  notLast: { borderBottomWidth: 1 },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  item: { marginRight: 20 },
  entry: { flexShrink: 1 },
  add: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44, columnGap: 4 },
  addIcon: { fontSize: 20 }
})
