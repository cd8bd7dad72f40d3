/*
 * Joins a select field to the modal that lists the choices. Only the open state lives here: a
 * choice goes from the modal to onSelect, and the field shows it once the parent passes a new
 * selectedValue.
 */
import { SelectField } from '@vimble/packages/kelvaro/SelectField'
import { useState } from 'react'
import type { LicenseType } from '../../../base/constants/agentVerification'
import { LicenseTypeModal } from './LicenseTypeModal'

interface LicenseTypeDropdownProps {
  /** Name of the selected licence type. */
  selectedValue: string
  onSelect: (type: LicenseType) => void
  placeholder: string
  label: string
}

/** Field to select the licence type from a bottom sheet. */
export function LicenseTypeDropdown({ selectedValue, onSelect, placeholder, label }: LicenseTypeDropdownProps) {
  // Local because no other component needs it. Closing sets false instead of toggling, so a
  // repeated onClose can't open the modal again.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SelectField>
        <SelectField.TitleLayout.Title>{label}</SelectField.TitleLayout.Title>
        <SelectField.InputLayout onPress={() => setOpen(!isOpen)}>
          <SelectField.InputLayout.Content value={selectedValue} placeholder={placeholder} />
          <SelectField.InputLayout.IconArrow />
        </SelectField.InputLayout>
      </SelectField>
      <LicenseTypeModal visible={isOpen} onClose={() => setOpen(false)} onLicenseSelect={onSelect} />
    </>
  )
}
