import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { keepOrder, sortRows } from './keepOrder'

/** The size that the list reads from a row's element. */
type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>

interface RowProps extends ViewProps {
  ref: Ref<Size>
  index: number
}

/** Assumed size of a row that is first rendered on a hidden screen. */
const assumedSize: Size = { clientWidth: 0, clientHeight: 100 }

const browserEvents = {
  // Sort the rows immediately, not after scrolling, because the list keeps scrolling while Tab is held down.
  onKeyDownCapture({ key, currentTarget }: { key: string; currentTarget: HTMLElement }) {
    if (key === 'Tab' && currentTarget.parentElement) sortRows(currentTarget.parentElement)
  }
} as object

/** Keeps the rows in order for keyboards and screen readers, because the list reuses their elements. */
export function OrderedRow({ ref, index, style, ...rest }: RowProps) {
  const row = useRef<HTMLElement>(null)
  const lastSize = useRef(assumedSize)

  // On a hidden screen, return the last known size. With a height of 0, all rows would seem to be in view.
  useImperativeHandle(ref, () => {
    const measure = () => {
      const element = row.current
      if (element && element.getClientRects().length > 0) {
        lastSize.current = { clientWidth: element.clientWidth, clientHeight: element.clientHeight }
      }
      return lastSize.current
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list reuses a row under another index
  useEffect(() => {
    if (row.current?.parentElement) keepOrder(row.current.parentElement)
  }, [index])

  // Replace the width of 0 that the list measures on a hidden screen. Otherwise, the rows would be squeezed when the
  // screen reappears.
  const hasNoWidth = StyleSheet.flatten(style)?.width === 0
  return (
    <View
      {...rest}
      {...browserEvents}
      ref={row as unknown as Ref<View>}
      style={[style, hasNoWidth && styles.fullWidth]}
      {...{ dataSet: { index } }}
    />
  )
}

const styles = StyleSheet.create({ fullWidth: { width: '100%' } })
