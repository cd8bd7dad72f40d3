import { useVimble } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { textIdOr } from '../../../base/localization/messages'
import type { ValidationResponse } from '../rules/validation'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { FieldErrorMessage } from './FieldErrorMessage'
import { handleLayout } from './handleLayout'
import { isEmpty } from './isEmpty'
import { Label } from './Label'
import type { Field } from './useField'

interface FieldFrameProps {
  field: Omit<Field<unknown>, 'value' | 'change'>
  /** Overrides the field's own validation error. */
  error?: ValidationResponse
  isFocused?: boolean
  /** Set for controls that show the label themselves. */
  hasOwnLabel?: boolean
  helperText?: string
  onErrorChange?: (isShown: boolean) => void
  children: ReactNode
}

/** Adds the label and the error message to a field's control, and stores its position for scrolling to errors. */
export function FieldFrame(props: FieldFrameProps) {
  const { field, isFocused, hasOwnLabel = false, helperText, onErrorChange, children } = props
  const { data, rules, validatedValue, validationError } = field
  const store = useLcv3Store()
  const gap = useVimble().spacing('x2')
  const raised = useLcv3Selector(({ listing }) => listing.errors[data.field])
  const isRaisedShown = raised && (raised.validate || isEmpty(validatedValue))
  return (
    <View onLayout={event => handleLayout(store, data.field, event)} style={{ gap }}>
      {!hasOwnLabel && data.label && <Label text={data.label} dataAutomationId={`${data.dataAutomationId}-label`} />}
      {children}
      <FieldErrorMessage
        validationError={props.error ?? validationError}
        validationRules={rules}
        field={data.field}
        fieldCurrentState={validatedValue}
        fieldLabel={data.label}
        customErrorMessageId={isRaisedShown ? textIdOr(raised.messageId, 'error.required') : undefined}
        updateFieldErrorState={onErrorChange}
        dataAutomationId={data.dataAutomationId}
        // Years are written without a thousands separator.
        errorFormater={data.field !== 'listing.data.property.topYear'}
        isFocused={isFocused}
        helperText={helperText}
      />
    </View>
  )
}
