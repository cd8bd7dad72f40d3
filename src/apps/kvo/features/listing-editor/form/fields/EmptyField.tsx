import { useImperativeHandle } from 'react'
import { NOOP } from '../../../../base/constants/common'
import type { FieldProps } from '../FieldProps'

/** Renders nothing, for field types that this version of the app doesn't know. */
export function EmptyField({ ref }: FieldProps) {
  useImperativeHandle(ref, () => ({ focus: NOOP }))
  return null
}
