import { injectViewId } from '@platform/react/injectViewId'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface FilterAccordionProps {
  title: string
  /** Summary of the selected values. */
  rightText?: string
  /** If undefined, the section is uncontrolled. */
  isExpanded?: boolean
  onToggle?: () => void
  hasError?: boolean
  children?: ReactNode
}

/** Section that opens and closes with a press on its title. Without content, it stays closed. */
export function FilterAccordion({
  title,
  rightText,
  isExpanded,
  onToggle,
  hasError = false,
  children
}: FilterAccordionProps) {
  const { spacing, color } = useVimble()
  const [isOpen, setOpen] = useState(false)
  const isShown = !!children && (isExpanded ?? isOpen)
  return (
    <Surface borderColor="border/active/secondary" borderBottomWidth={1}>
      <Surface.Pressable
        {...injectViewId(`filter-accordion-${title.toLowerCase().replaceAll(' ', '-')}`)}
        role="button"
        aria-expanded={children ? isShown : undefined}
        disabled={!children}
        onPress={onToggle ?? (() => setOpen(!isOpen))}
        backgroundColor={({ hovered }) => (hovered ? 'fill/hover/secondary' : undefined)}
        style={[
          styles.header,
          { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x2') }
        ]}
      >
        <Text typography="label/m" color={hasError ? 'text/error/primary' : 'text/active/primary'} style={styles.title}>
          {title}
        </Text>
        {rightText ? (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1} style={styles.summary}>
            {rightText}
          </Text>
        ) : null}
        {children ? (
          <View style={isShown && styles.turned}>
            <ChevronDownSmallOutline fill={color('icon/active/primary')} />
          </View>
        ) : null}
      </Surface.Pressable>
      {isShown && (
        <View role="group" aria-label={title} style={{ padding: spacing('x4'), paddingTop: spacing('x1') }}>
          {children}
        </View>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  summary: { maxWidth: '45%' },
  turned: { transform: [{ rotate: '180deg' }] }
})
