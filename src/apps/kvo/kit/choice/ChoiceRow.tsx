import { useChoiceKeys } from '@vimble/selection/controlKeys'
import { Touchable, type TouchableProps } from '../press/Touchable'

/** Radio button in a `ChoiceGroup`. */
export const ChoiceRow = ({ isSelected, ...rest }: TouchableProps & { isSelected: boolean }) => (
  <Touchable role="radio" aria-checked={isSelected} {...useChoiceKeys()} {...rest} />
)
