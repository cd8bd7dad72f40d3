import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { keepOrder, sortRows } from './keepOrder'

/** What the list reads of a row's element. */
type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>

interface RowProps extends ViewProps {
  ref: Ref<Size>
  index: number
}

/** Stands for the size of a row that is first drawn on a hidden screen. */
const guess: Size = { clientWidth: 0, clientHeight: 100 }

const browserEvents = {
  // The list has not come to rest while the key is held down.
  onKeyDownCapture({ key, currentTarget }: { key: string; currentTarget: HTMLElement }) {
    if (key === 'Tab' && currentTarget.parentElement) sortRows(currentTarget.parentElement)
  }
} as object

/** Keyboards and screen readers go through a page in the order of its elements, which used rows lose. */
export function OrderedRow({ ref, index, style, ...rest }: RowProps) {
  const row = useRef<HTMLElement>(null)
  const known = useRef(guess)

  // Nothing on a hidden screen has a height, and all rows of the list would seem to be in view.
  useImperativeHandle(ref, () => {
    const measure = () => {
      const element = row.current
      if (element && element.getClientRects().length > 0) {
        known.current = { clientWidth: element.clientWidth, clientHeight: element.clientHeight }
      }
      return known.current
    }
    return {
      get clientWidth() {
        return measure().clientWidth
      },
      get clientHeight() {
        return measure().clientHeight
      }
    }
  }, [])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row is used again under another index
  useEffect(() => {
    if (row.current?.parentElement) keepOrder(row.current.parentElement)
  }, [index])

  // On a hidden screen, the list takes itself for one without a width, and would come back with squeezed rows.
  const isSqueezed = StyleSheet.flatten(style)?.width === 0
  return (
    <View
      {...rest}
      {...browserEvents}
      ref={row as unknown as Ref<View>}
      style={[style, isSqueezed && styles.whole]}
      {...{ dataSet: { index } }}
    />
  )
}

const styles = StyleSheet.create({ whole: { width: '100%' } })
