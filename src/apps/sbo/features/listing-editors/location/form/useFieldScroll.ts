import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView, View } from 'react-native'
import type { Field } from '../rules/fields'

/** Remembers the fields of a form, and scrolls to one of them. */
export function useFieldScroll<F extends string = Field>() {
  const view = useRef<ScrollView>(null)
  const fields = useRef(new Map<F, Pick<View, 'measure'>>())
  const scrollToOffset = (y: number) => view.current?.scrollTo({ y, animated: true })
  return {
    scrolling: { ref: view },
    /** Returns the `onLayout` handler of a field. Remembers the view, so that `scrollTo` can measure its position. */
    measure:
      (field: F) =>
      ({ currentTarget, nativeEvent }: LayoutChangeEvent) => {
        // In browsers, `currentTarget` is missing, and `nativeEvent.target` is the view.
        const { target } = nativeEvent as { target?: unknown }
        fields.current.set(field, (currentTarget ?? target) as View)
      },
    /** Scrolls to a field. By default, scrolls to the top. */
    scrollTo(field?: F) {
      const target = field && fields.current.get(field)
      // Measure the field now, because browsers send no layout event when a field only moves.
      if (target) target.measure((_x, y) => scrollToOffset(y))
      else scrollToOffset(0)
    }
  }
}
