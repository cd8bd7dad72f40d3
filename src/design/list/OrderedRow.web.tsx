import { type Ref, useEffect } from 'react'
import { View, type ViewProps } from 'react-native'
import { keepOrder, sortRows } from './keepOrder'

interface RowProps extends ViewProps {
  ref: { current: View | null }
  index: number
}

const browserEvents = {
  // The list has not come to rest while the key is held down.
  onKeyDownCapture({ key, currentTarget }: { key: string; currentTarget: HTMLElement }) {
    if (key === 'Tab' && currentTarget.parentElement) sortRows(currentTarget.parentElement)
  }
} as object

/** Keyboards and screen readers go through a page in the order of its elements, which used rows lose. */
export function OrderedRow({ ref, index, ...rest }: RowProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row is used again under another index
  useEffect(() => {
    const row = ref.current as unknown as HTMLElement | null
    if (row?.parentElement) keepOrder(row.parentElement)
  }, [ref, index])
  return <View {...rest} {...browserEvents} ref={ref as Ref<View>} {...{ dataSet: { index } }} />
}
