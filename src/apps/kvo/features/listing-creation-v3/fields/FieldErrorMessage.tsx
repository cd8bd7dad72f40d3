import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/listing-creation'
import { memo, useEffect } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { getErrorMessage } from '../rules/getErrorMessage'
import type { FieldRules, ValidationResponse } from '../rules/validation'
import type { FieldPath } from '../store/paths'
import { useLcv3Selector } from '../store/useLcv3Store'
import { isEmpty } from './isEmpty'

export interface FieldErrorMessageProps {
  validationError: ValidationResponse
  validationRules: FieldRules
  field: FieldPath
  fieldCurrentState: unknown
  fieldLabel?: string
  /** Text ID of an error to show even if no rule has failed. */
  customErrorMessageId?: TextId
  updateFieldErrorState?: (isShown: boolean) => void
  dataAutomationId: string
  errorFormater?: boolean
  isFocused?: boolean
  helperText?: string
  style?: StyleProp<TextStyle>
}

/** The field's error, or else its helper text. An empty required field has no error until the agent tries to go on. */
export const FieldErrorMessage = memo((props: FieldErrorMessageProps) => {
  const { validationError, validationRules, fieldCurrentState, customErrorMessageId, updateFieldErrorState } = props
  const { dataAutomationId, isFocused = false, helperText, style } = props
  const { formatMessage, locale } = useLocalize()
  const showsRequired = useLcv3Selector(({ app }) => app.modules[app.activeModuleIndex]?.validate === true)
  const isDue = !isEmpty(fieldCurrentState) || (showsRequired && validationRules.required === true)
  const isShown = customErrorMessageId !== undefined || (validationError.hasError && isDue)

  useEffect(() => updateFieldErrorState?.(isShown), [updateFieldErrorState, isShown])

  const message =
    isShown && !isFocused
      ? customErrorMessageId
        ? formatMessage({ id: customErrorMessageId }, { field: props.fieldLabel })
        : getErrorMessage(props, () => undefined, formatMessage, locale)
      : undefined
  if (message) {
    return (
      <Text
        {...injectViewId(`${dataAutomationId}-error-message`)}
        typography="caption/xs"
        color="fill/active/primary"
        aria-live="polite"
        style={style}
      >
        {message}
      </Text>
    )
  }
  return helperText ? (
    <Text typography="caption/xs" color="text/active/secondary">
      {helperText}
    </Text>
  ) : null
})
