import { useLayoutEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'
import { type SectionMapping, UnitDetailsSectionMapping } from './mappings'
import { refsOf } from './ScrollStore'

/** Binds a page's sections to the store that scrolls to them. Whoever uses it has to observe the store. */
export function useScrollToStore<M extends SectionMapping = typeof UnitDetailsSectionMapping>(
  mapping: M = UnitDetailsSectionMapping as SectionMapping as M
) {
  const { scrollStore } = useStore()
  useLayoutEffect(() => scrollStore.join(mapping), [scrollStore, mapping])

  const handleSectionSelect = (section: string | string[]) => {
    const [text] = [section].flat()
    if (text) scrollStore.scrollToSection(text)
  }
  return {
    scrollViewRef: scrollStore.scrollViewRef,
    sectionRefs: refsOf(mapping),
    showModal: scrollStore.showModal,
    selectedSection: scrollStore.getSelectedSectionDisplayValue(),
    followScroll: scrollStore.followScroll,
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
