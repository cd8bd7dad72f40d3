import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ModalVariant } from '../../../base/constants/transactions'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useRequestingScreen } from '../data/useRequestingScreen'
import type { ListGroup, SectionMapping } from '../sections/mappings'
import { useListModal } from '../sections/useListModal'
import { useScrollToStore } from '../sections/useScrollToStore'

interface InsightPageProps {
  id: string
  mapping: SectionMapping
  /** Sections of the page, as options of the dropdown. */
  sections: readonly ListGroup[]
  children: ReactNode
}

/** Scrollable page, with a dropdown to jump to its sections. */
export const InsightPage = observer(({ id, mapping, sections, children }: InsightPageProps) => {
  useRequestingScreen()
  const { formatMessage } = useLocalize()
  const { spacing, color } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const { scrollViewRef, showModal, setShowModal, selectedSection, onSectionSelect, selectVisibleSection } =
    useScrollToStore(mapping)
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(scrollEndTimer.current), [])
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(scrollEndTimer.current)
    scrollEndTimer.current = setTimeout(() => void selectVisibleSection(nativeEvent), 150)
  }
  const { ListDropdownComponent, ListModalComponent } = useListModal({
    title: formatMessage({ id: 'unit_insights.sections.title' }),
    isVisible: showModal,
    setVisible: setShowModal,
    variant: ModalVariant.Tick,
    data: sections,
    selectedValue: selectedSection,
    onSelect: onSectionSelect
  })
  return (
    <Surface {...injectViewId(id)} style={styles.page}>
      <Surface
        {...injectViewId('insight-sections')}
        elevation="soft/down/small"
        style={[
          styles.header,
          {
            paddingHorizontal: spacing('x4'),
            paddingVertical: spacing('x2'),
            borderColor: color('border/active/secondary')
          }
        ]}
      >
        <ListDropdownComponent />
      </Surface>
      <ScrollView
        ref={scrollViewRef}
        scrollEventThrottle={100}
        onScroll={onScroll}
        style={[styles.page, { backgroundColor: color('surface') }]}
        contentContainerStyle={{ paddingBottom: bottom + spacing('x4') }}
      >
        {children}
      </ScrollView>
      <ListModalComponent />
    </Surface>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Keeps the shadow visible above the page.
  header: { zIndex: 1, borderBottomWidth: 1 }
})
