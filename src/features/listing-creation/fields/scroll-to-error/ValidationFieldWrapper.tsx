import { type RefObject, useEffect, useRef } from 'react'
import { type TextInput, View, type ViewProps } from 'react-native'
import { useScrollToErrorContext } from './ScrollToError'

interface ValidationFieldWrapperProps extends ViewProps {
  /** Unique within the step. */
  fieldName: string
  hasError: boolean
  inputRef?: RefObject<TextInput | null>
}

/** Registers a field, so that its step can scroll to it if it has an error. */
export function ValidationFieldWrapper({ fieldName, hasError, inputRef, ...others }: ValidationFieldWrapperProps) {
  const step = useScrollToErrorContext()
  const view = useRef<View>(null)

  useEffect(() => {
    if (!step || !view.current) return
    step.registerField(fieldName, view.current, hasError, inputRef)
    return () => step.unregisterField(fieldName)
  }, [step, fieldName, hasError, inputRef])

  return <View {...others} ref={view} collapsable={false} />
}
