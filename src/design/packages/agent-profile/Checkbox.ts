export { Checkbox, useCheckbox } from '../shared-features/Checkbox'
