import { referenceData } from '../codes/referenceData'

interface Selectable {
  productCode: number
  selected?: boolean | null
  disabled?: boolean | null
}

/**
 * Selects the option at `index`. By default, selects the last option that isn't disabled. The standard tier can be
 * selected even if it is disabled. Modifies the given options.
 */
export function selectedQuote<T extends Selectable>(options: T[], index?: number): T[] {
  for (const option of options) if (option.selected) option.selected = false
  const selectedOption =
    index === undefined
      ? options.findLast(
          ({ productCode, disabled }) => !disabled || productCode === referenceData.productCodes.standard
        )
      : options[index]
  if (selectedOption) selectedOption.selected = true
  return options
}
