import { focusInto } from '@platform/accessibility/focusInto'
import { type RefObject, useMemo } from 'react'
import type { FlatList, View } from 'react-native'
import { contentOf, topOf } from './measureList'
import type { ScrollToError } from './ScrollToError'

/** Space that stays visible above the field, in points. */
const margin = 16

/**
 * Returns functions that register fields, and scroll a step's list to the first field with an error. Only works for
 * lists that render all rows, because fields that aren't rendered have no position.
 */
export function useScrollToFirstError<T>(list: RefObject<FlatList<T> | null>): ScrollToError {
  return useMemo(() => {
    const fields = new Map<string, { view: View; hasError: boolean }>()

    async function scrollToFirstError() {
      const content = contentOf(list.current)
      const inError = [...fields.values()].filter(({ hasError }) => hasError)
      if (!content || inError.length === 0) return
      const [start, ...tops] = await Promise.all([topOf(content), ...inError.map(({ view }) => topOf(view))])
      const top = Math.min(...tops)
      list.current?.scrollToOffset({ offset: Math.max(0, top - start! - margin), animated: true })
      focusInto(inError[tops.indexOf(top)]!.view)
    }

    return {
      registerField: (name, view, hasError) => fields.set(name, { view, hasError }),
      unregisterField: name => fields.delete(name),
      scrollToFirstError
    }
  }, [list])
}
