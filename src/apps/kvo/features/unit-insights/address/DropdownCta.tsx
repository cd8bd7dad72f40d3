import { memo } from 'react'
import { DropdownTextField } from './DropdownTextField'

interface DropdownCtaProps {
  isDisabled?: boolean
  onPress?: () => void
  placeholder: string
  title: string
  selectedValue?: string
  testID?: string
}

/** Dropdown for one part of a unit's address. */
export const DropdownCta = memo(({ isDisabled, selectedValue, ...rest }: DropdownCtaProps) => (
  <DropdownTextField {...rest} value={selectedValue} disabled={isDisabled} />
))
DropdownCta.displayName = 'DropdownCta'
