import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import type { Field } from '../rules/fields'

/** Measures the fields of a form, and scrolls to one of them. */
export function useFieldScroll<F extends string = Field>() {
  const view = useRef<ScrollView>(null)
  const places = useRef<Partial<Record<F, number>>>({})
  return {
    scrolling: { ref: view },
    measure: (field: F) => (event: LayoutChangeEvent) => {
      places.current[field] = event.nativeEvent.layout.y
    },
    /** Scrolls to a field. By default, scrolls to the top. */
    scrollTo: (field?: F) => view.current?.scrollTo({ y: (field && places.current[field]) ?? 0, animated: true })
  }
}
