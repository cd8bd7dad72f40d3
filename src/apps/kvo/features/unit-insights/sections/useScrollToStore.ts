import { useLayoutEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { type SectionMapping, UnitDetailsSectionMapping } from './mappings'
import { refsOf } from './ScrollStore'

/** Connects a page's sections with the store that scrolls to them. The component has to be an observer. */
export function useScrollToStore<M extends SectionMapping = typeof UnitDetailsSectionMapping>(
  mapping: M = UnitDetailsSectionMapping as SectionMapping as M
) {
  const { scrollStore } = useStore()
  useLayoutEffect(() => scrollStore.register(mapping), [scrollStore, mapping])

  const handleSectionSelect = (section: string | string[]) => {
    const [text] = [section].flat()
    if (text) scrollStore.scrollToSection(text)
  }
  return {
    scrollViewRef: scrollStore.scrollViewRef,
    sectionRefs: refsOf(mapping),
    showModal: scrollStore.showModal,
    selectedSection: scrollStore.getSelectedSectionDisplayValue(),
    selectVisibleSection: scrollStore.selectVisibleSection,
    scrollToSection: scrollStore.scrollToSection,
    scrollToSectionByKey: scrollStore.scrollToSectionByKey,
    handleSectionSelect,
    onSectionSelect: (section: string | string[]) => {
      handleSectionSelect(section)
      scrollStore.setShowModal(false)
    },
    setShowModal: scrollStore.setShowModal,
    setSelectedSection: scrollStore.setSelectedSection
  }
}
