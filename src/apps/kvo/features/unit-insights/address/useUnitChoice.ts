import { useState } from 'react'
import type { ProjectHome } from '../data/records'
import { sortStrings } from './sortStrings'

export type UnitPart = 'block' | 'floor' | 'stack' | 'storey' | 'flatTypeName'

interface Step {
  part: UnitPart
  /** Empty until all parts above have been selected. */
  options: string[]
  value?: string
}

/** Narrows down a project's homes to one, part by part. */
export function useUnitChoice(parts: readonly UnitPart[], homes: readonly ProjectHome[]) {
  const [chosen, setChosen] = useState<{ [part in UnitPart]?: string }>({})
  const steps: Step[] = []
  let left = homes
  let isOpen = true
  for (const part of parts) {
    const options = isOpen ? sortStrings([...new Set(left.flatMap(home => home[part] ?? []))]) : []
    // A single option is selected automatically.
    const value = isOpen ? (chosen[part] ?? (options.length === 1 ? options[0] : undefined)) : undefined
    steps.push({ part, options, value })
    // The records may lack this part for all homes that are left.
    if (options.length === 0) continue
    if (value === undefined) isOpen = false
    else left = left.filter(home => home[part] === value)
  }

  return {
    steps,
    unit: isOpen ? left[0] : undefined,
    /** Selects a part, and clears the parts below. */
    choose: (part: UnitPart, value: string) => {
      const above = parts.slice(0, parts.indexOf(part))
      setChosen({ ...Object.fromEntries(above.map(each => [each, chosen[each]])), [part]: value })
    }
  }
}
