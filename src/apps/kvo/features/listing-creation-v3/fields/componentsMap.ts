import type { ComponentType } from 'react'
import { DescriptionContentTextarea } from '../description/DescriptionContentTextarea'
import { DescriptionHeadlineTextarea } from '../description/DescriptionHeadlineTextarea'
import { LocationSearch } from '../location/LocationSearch'
import { getDecoratedComponent } from '../rules/FieldComponentDecorator'
import type { FieldProps } from '../tables/FieldConfig'
import { type ComponentName, ComponentsMapEnum } from '../tables/names'
import { CheckboxCard } from './choice/CheckboxCard'
import { DatePickerSelectionCard } from './choice/DatePickerSelectionCard'
import { Dropdown } from './choice/Dropdown'
import { MultiSelect } from './choice/MultiSelect'
import { RadioGroup } from './choice/RadioGroup'
import { SelectionCard } from './choice/SelectionCard'
import { StaticText } from './choice/StaticText'
import { Stepper } from './choice/Stepper'
import { Switch } from './choice/Switch'
import { CorporateCEANameInput } from './entry/CorporateCEANameInput'
import { CorporateCeaEmail } from './entry/CorporateCeaEmail'
import { CorporateCeaInput } from './entry/CorporateCeaInput'
import { Input } from './entry/Input'
import { InputWithValueAndUnit } from './entry/InputWithValueAndUnit'
import { PostalCodeInput } from './entry/PostalCodeInput'
import { PriceInput } from './entry/PriceInput'
import { UnitNumberInput } from './entry/UnitNumberInput'
import { FunishingFeatures } from './features/FunishingFeatures'
import { UnitFeatures } from './features/UnitFeatures'

const componentsMap: Readonly<Record<ComponentName, ComponentType<FieldProps>>> = {
  [ComponentsMapEnum.Input]: getDecoratedComponent(Input),
  [ComponentsMapEnum.InputWithValueAndUnit]: getDecoratedComponent(InputWithValueAndUnit),
  [ComponentsMapEnum.PriceInput]: getDecoratedComponent(PriceInput),
  [ComponentsMapEnum.PostalCodeInput]: getDecoratedComponent(PostalCodeInput),
  [ComponentsMapEnum.UnitNumberInput]: getDecoratedComponent(UnitNumberInput),
  [ComponentsMapEnum.CorporateCeaInput]: getDecoratedComponent(CorporateCeaInput),
  [ComponentsMapEnum.CorporateCeaEmail]: getDecoratedComponent(CorporateCeaEmail),
  [ComponentsMapEnum.CorporateCEANameInput]: getDecoratedComponent(CorporateCEANameInput),
  [ComponentsMapEnum.StaticText]: getDecoratedComponent(StaticText),
  [ComponentsMapEnum.Switch]: getDecoratedComponent(Switch),
  [ComponentsMapEnum.Stepper]: getDecoratedComponent(Stepper),
  [ComponentsMapEnum.SelectionCard]: getDecoratedComponent(SelectionCard),
  [ComponentsMapEnum.RadioGroup]: getDecoratedComponent(RadioGroup),
  [ComponentsMapEnum.Dropdown]: getDecoratedComponent(Dropdown),
  [ComponentsMapEnum.MultiSelect]: getDecoratedComponent(MultiSelect),
  [ComponentsMapEnum.CheckboxCard]: getDecoratedComponent(CheckboxCard),
  [ComponentsMapEnum.DatePickerSelectionCard]: getDecoratedComponent(DatePickerSelectionCard),
  [ComponentsMapEnum.FunishingFeatures]: getDecoratedComponent(FunishingFeatures),
  [ComponentsMapEnum.UnitFeatures]: getDecoratedComponent(UnitFeatures),
  [ComponentsMapEnum.LocationSearch]: getDecoratedComponent(LocationSearch),
  [ComponentsMapEnum.DescriptionHeadingTextarea]: getDecoratedComponent(DescriptionHeadlineTextarea),
  [ComponentsMapEnum.DescriptionContentTextarea]: getDecoratedComponent(DescriptionContentTextarea)
}

export default componentsMap
