export { RadioGroup, useRadio, useRadioGroup } from '../shared-features/RadioGroup'
