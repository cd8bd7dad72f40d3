import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import type { Field } from '../rules/fields'

/** Scrolls to a field of the form. */
export function useFieldScroll<F extends string = Field>() {
  const view = useRef<ScrollView>(null)
  const places = useRef<Partial<Record<F, number>>>({})
  return {
    scrolling: { ref: view },
    measure: (field: F) => (event: LayoutChangeEvent) => {
      places.current[field] = event.nativeEvent.layout.y
    },
    /** Without a field, scrolls to the top. */
    scrollTo: (field?: F) => view.current?.scrollTo({ y: (field && places.current[field]) ?? 0, animated: true })
  }
}
