import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ComponentType } from 'react'
import { LocationField } from '../location/LocationField'
import { FieldTypes } from '../rules/FieldTypes'
import type { FieldProps } from './FieldProps'
import { CheckboxField } from './fields/CheckboxField'
import { DatePicker } from './fields/DatePicker'
import { LCV3ToggleView } from './fields/LCV3ToggleView'
import { LineSeparator } from './fields/LineSeparator'
import { Multiline } from './fields/Multiline'
import { NumericInputStepper } from './fields/NumericInputStepper'
import { Radio } from './fields/Radio'
import { RadioGroup } from './fields/RadioGroup'
import { SideBySide } from './fields/SideBySide'
import { SlideUpDropdown } from './fields/SlideUpDropdown'
import { TextField } from './fields/TextField'
import { ToggleButtonGroup } from './fields/ToggleButtonGroup'
import { ToggleButtonGroupViewMore } from './fields/ToggleButtonGroupViewMore'

export const COMPONENTS_MAP: Partial<Record<FieldTypes, ComponentType<FieldProps>>> = {
  [FieldTypes.Location]: LocationField,
  [FieldTypes.Images]: lazyComponent(async () => (await import('../media/photos/MediaPhoto')).MediaPhoto),
  [FieldTypes.Videos]: lazyComponent(async () => (await import('../media/videos/MediaVideos')).MediaVideos),
  [FieldTypes.Text]: TextField,
  [FieldTypes.TextFieldDefaultHelperText]: TextField,
  [FieldTypes.NumberTextField]: TextField,
  [FieldTypes.DecimalText]: TextField,
  [FieldTypes.Multiline]: Multiline,
  [FieldTypes.SideBySide]: SideBySide,
  [FieldTypes.Radio]: Radio,
  [FieldTypes.RadioGroup]: RadioGroup,
  [FieldTypes.SlideUpDropdown]: SlideUpDropdown,
  [FieldTypes.Dropdown]: SlideUpDropdown,
  [FieldTypes.DatePicker]: DatePicker,
  [FieldTypes.ToggleButtonGroup]: ToggleButtonGroup,
  [FieldTypes.ChiptFilter]: ToggleButtonGroup,
  [FieldTypes.ToggleButtonGroupViewMore]: ToggleButtonGroupViewMore,
  [FieldTypes.NumericInputStepper]: NumericInputStepper,
  [FieldTypes.Checkbox]: CheckboxField,
  [FieldTypes.LineSeparator]: LineSeparator,
  [FieldTypes.ListingV3Toggle]: LCV3ToggleView
}
