import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { observer } from 'mobx-react-lite'
import { useImperativeHandle, useRef } from 'react'
import type { TextInputProps } from 'react-native'
import { isSG } from '../../../../base/constants/build'
import { Input, type InputHandle } from '../../../../kit/input/Input'
import { NoteContactInfo } from '../../../../kit/message/NoteContactInfo'
import { useStore } from '../../../../stores/StoreProvider'
import { FieldTypes } from '../../rules/FieldTypes'
import { TypeOfAttributes } from '../../rules/kinds'
import { attributeOf } from '../attributeOf'
import { FieldFrame } from '../FieldFrame'
import type { FieldProps } from '../FieldProps'
import { MAX_FLOOR_SIZE_LENGTH, MAX_MAINTENANCE_LENGTH, MAX_PRICE_LENGTH } from '../limits'
import { useNumberAffixes } from '../useNumberAffixes'
import { ApproximateLocationNote } from './ApproximateLocationNote'

const numeric = new Set<string>([FieldTypes.NumberTextField, FieldTypes.DecimalText])

/** Maximum length of a number as typed, including separators. */
const limits: Record<string, number> = {
  price: MAX_PRICE_LENGTH,
  maintenanceFee: MAX_MAINTENANCE_LENGTH,
  floor_area: MAX_FLOOR_SIZE_LENGTH
}

/** Keyboards by validation name: a field with the validation `year` has a numeric keyboard. */
const keyboards: Record<string, TextInputProps['inputMode']> = {
  email: 'email',
  phone: 'tel',
  postal_code: 'numeric',
  year: 'numeric'
}

/** Fields without autocorrect, because their text has to stay as typed. */
const withoutAutocorrect = new Set([
  'listerEmail',
  'listerLine',
  'listerLicence',
  'googleMapsPlusCode',
  'block',
  'floor',
  'unit'
])
const withoutCapitals = new Set(['listerEmail', 'listerLine'])

/** Input for a single line of text or a number. */
export const TextField = observer(function TextField(props: FieldProps) {
  const { id, field, attributes, value, error, infoText, onValueChange, onSubmitEditing, ref } = props
  const { editListing: editor } = useStore()
  // In Singapore, only customer care can correct the postal code of a posted listing. An invalid code stays editable,
  // so that it doesn't block other changes.
  const isPostedCode =
    field.name === 'postalCode' &&
    isSG &&
    editor.isListingActive &&
    Boolean(value) &&
    value === editor.originalListing.location?.postalCode &&
    !error
  const isEditable = props.isEditable && !isPostedCode
  const input = useRef<InputHandle>(null)
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }))
  const { prefix, suffix, perSize } = useNumberAffixes(field)
  const text = value === undefined || value === null ? '' : String(value)
  const keyboard = field.validations?.map(name => keyboards[name]).find(Boolean)
  const entry = useNumberEntry({
    typed: text,
    // A cleared number means no answer, not 0.
    onEnter: digits => onValueChange(digits || undefined),
    maxLength: limits[field.name] || undefined,
    hasFraction: field.type === FieldTypes.DecimalText
  })
  // Format numbers with separators, except those with a special keyboard, such as years.
  const isNumber = numeric.has(field.type) && !keyboard
  const limit = attributeOf(attributes, TypeOfAttributes.Counter)
  return (
    <>
      <FieldFrame
        fieldProps={props}
        rightInfoFieldID={`${id}-right-info-text`}
        infoText={perSize || infoText || field.infoText}
        rightInfoText={limit && `${text.length}/${limit}`}
      >
        <Input
          ref={input}
          id={`${id}-input`}
          label={field.label}
          placeholder={field.placeHolderText}
          error={error}
          showError={false}
          isEditable={isEditable}
          editable={isEditable}
          prefix={prefix}
          suffix={suffix}
          style={props.inputStyle}
          inputContainerStyle={props.inputContainerStyle}
          autoCorrect={!withoutAutocorrect.has(field.name)}
          autoCapitalize={withoutCapitals.has(field.name) ? 'none' : undefined}
          enterKeyHint="next"
          submitBehavior="submit"
          onSubmitEditing={onSubmitEditing}
          {...(isNumber
            ? entry
            : { inputMode: keyboard, value: text, onChangeText: onValueChange, onBlur: props.onBlur })}
        />
      </FieldFrame>
      {field.name === 'postalCode' && <ApproximateLocationNote />}
      {isPostedCode && <NoteContactInfo id="edit-listing-postal-code-note" />}
    </>
  )
})
