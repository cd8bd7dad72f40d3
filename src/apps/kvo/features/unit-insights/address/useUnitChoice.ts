import { useState } from 'react'
import type { ProjectHome } from '../data/records'
import { sortStrings } from './sortStrings'

export type UnitPart = 'block' | 'floor' | 'stack' | 'storey' | 'flatTypeName'

interface Step {
  part: UnitPart
  /** Empty until all above is chosen. */
  options: string[]
  value?: string
}

/** Leads to one of the homes, part by part. */
export function useUnitChoice(parts: readonly UnitPart[], homes: readonly ProjectHome[]) {
  const [chosen, setChosen] = useState<{ [part in UnitPart]?: string }>({})
  const steps: Step[] = []
  let left = homes
  let isOpen = true
  for (const part of parts) {
    const options = isOpen ? sortStrings([...new Set(left.flatMap(home => home[part] ?? []))]) : []
    // There is nothing to choose from one.
    const value = isOpen ? (chosen[part] ?? (options.length === 1 ? options[0] : undefined)) : undefined
    steps.push({ part, options, value })
    // The register may not know this part of any home that is left.
    if (options.length === 0) continue
    if (value === undefined) isOpen = false
    else left = left.filter(home => home[part] === value)
  }

  return {
    steps,
    unit: isOpen ? left[0] : undefined,
    /** What was chosen below goes. */
    choose: (part: UnitPart, value: string) => {
      const above = parts.slice(0, parts.indexOf(part))
      setChosen({ ...Object.fromEntries(above.map(each => [each, chosen[each]])), [part]: value })
    }
  }
}
