import { makeAutoObservable } from 'mobx'
import { createRef, type RefObject } from 'react'
import type { NativeScrollEvent, ScrollView, View } from 'react-native'
import type { SectionMapping } from './mappings'

export type SectionRefs<M extends SectionMapping = SectionMapping> = {
  [group in keyof M]: { [key in keyof M[group]]: RefObject<View | null> }
}

/** How far below the top edge of the page the current section may start, in pixels. */
const TOLERANCE = 16

const refs = new WeakMap<SectionMapping, SectionRefs>()

/** Returns the refs of a page's sections. They can be attached before the page is registered in the store. */
export function refsOf<M extends SectionMapping>(mapping: M): SectionRefs<M> {
  const pageRefs =
    refs.get(mapping) ??
    Object.fromEntries(
      Object.entries(mapping).map(([group, keys]) => [
        group,
        Object.fromEntries(Object.keys(keys).map(key => [key, createRef<View>()]))
      ])
    )
  refs.set(mapping, pageRefs)
  return pageRefs as SectionRefs<M>
}

const topOf = (view: View, content: View) =>
  new Promise<number>(resolve =>
    view.measureLayout(
      content,
      (_x, y) => resolve(y),
      () => resolve(Number.NaN)
    )
  )

/** Scrolls a page to a selected section, and keeps track of the current section. */
export class ScrollStore {
  readonly scrollViewRef = createRef<ScrollView>()
  currentSectionMapping: SectionMapping | undefined = undefined
  selectedSection = ''
  showModal = false
  /** Number of mounted components that use the store for the open page. */
  private users = 0

  constructor() {
    makeAutoObservable<ScrollStore, 'users' | 'content'>(
      this,
      { scrollViewRef: false, users: false, content: false, currentSectionMapping: false },
      { autoBind: true }
    )
  }

  get sectionRefs(): SectionRefs {
    return this.currentSectionMapping ? refsOf(this.currentSectionMapping) : {}
  }

  private get content(): View | null | undefined {
    return (this.scrollViewRef.current as (ScrollView & { getInnerViewRef(): View | null }) | null)?.getInnerViewRef()
  }

  /** Sets the open page, with its first section as the current one. */
  initializeScrollRefs(mapping: SectionMapping) {
    this.currentSectionMapping = mapping
    this.selectedSection = Object.values(Object.values(mapping)[0] ?? {})[0] ?? ''
    this.showModal = false
  }

  /** Registers a component that uses the store. Returns the function to call when it unmounts. */
  register(mapping: SectionMapping): () => void {
    if (this.users === 0 || this.currentSectionMapping !== mapping) this.initializeScrollRefs(mapping)
    this.users += 1
    return () => {
      this.users -= 1
    }
  }

  getSelectedSectionDisplayValue(): string {
    return this.selectedSection
  }

  setSelectedSection(text: string) {
    this.selectedSection = text
  }

  setShowModal(isShown: boolean) {
    this.showModal = isShown
  }

  scrollToSection(text: string) {
    for (const [group, keys] of Object.entries(this.currentSectionMapping ?? {})) {
      const key = Object.keys(keys).find(each => keys[each] === text)
      if (key) return this.scrollToSectionByKey(group, key)
    }
  }

  scrollToSectionByKey(group: string, key: string) {
    const text = this.currentSectionMapping?.[group]?.[key]
    if (text) this.selectedSection = text
    const { content } = this
    if (!content) return
    this.sectionRefs[group]?.[key]?.current?.measureLayout(content, (_x, y) =>
      this.scrollViewRef.current?.scrollTo({ y, animated: true })
    )
  }

  /** Selects the section at which scrolling has stopped. */
  async selectVisibleSection({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const { content, currentSectionMapping: mapping = {} } = this
    if (!content) return
    const positions = await Promise.all(
      Object.entries(mapping).flatMap(([group, keys]) =>
        Object.entries(keys).flatMap(([key, text]) => {
          const view = this.sectionRefs[group]?.[key]?.current
          return view ? [topOf(view, content).then(top => ({ text, top }))] : []
        })
      )
    )
    // Limit each section's position to the end of the scroll range, because the last sections can't reach the top edge.
    const end = contentSize.height - layoutMeasurement.height
    const reachedSections = positions
      .map(({ text, top }) => ({ text, distance: Math.min(top, end) - contentOffset.y }))
      .filter(({ distance }) => distance <= TOLERANCE)
    const isAtSelected = reachedSections.some(
      ({ text, distance }) => text === this.selectedSection && distance >= -TOLERANCE
    )
    const last = reachedSections.at(-1)
    if (last && !isAtSelected && mapping === this.currentSectionMapping) this.setSelectedSection(last.text)
  }

  reset() {
    this.currentSectionMapping = undefined
    this.selectedSection = ''
    this.showModal = false
  }
}
