import { injectViewId } from '@platform/react/injectViewId'
import { useImperativeHandle } from 'react'
import { View } from 'react-native'
import { NOOP } from '../../../../base/constants/common'
import { Line } from '../../../../kit/Line'
import type { FieldProps } from '../FieldProps'

export function LineSeparator({ ref }: Pick<FieldProps, 'ref'>) {
  useImperativeHandle(ref, () => ({ focus: NOOP }))
  return (
    <View {...injectViewId('line-separator')} style={{ paddingVertical: 8 }}>
      <Line />
    </View>
  )
}
