import { referenceData } from '../codes/referenceData'

interface Selectable {
  productCode: number
  selected?: boolean | null
  disabled?: boolean | null
}

/**
 * Marks the option at the place, and no other. Without a place that is the last one that can be bought, unless a
 * standard tier that cannot be bought stands behind it. The list itself is changed.
 */
export function selectedQuote<T extends Selectable>(options: T[], index?: number): T[] {
  for (const option of options) if (option.selected) option.selected = false
  const chosen =
    index === undefined
      ? options.findLast(
          ({ productCode, disabled }) => !disabled || productCode === referenceData.productCodes.standard
        )
      : options[index]
  if (chosen) chosen.selected = true
  return options
}
