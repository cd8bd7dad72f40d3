import { useState } from 'react'
import type { ProjectHome } from '../data/records'
import { sortStrings } from './sortStrings'

export type UnitPart = 'block' | 'floor' | 'stack' | 'storey' | 'flatTypeName'

interface Step {
  part: UnitPart
  /** Options for this part of the address. Empty until the previous parts have been selected. */
  options: string[]
  value?: string
}

/** Lets the agent find a home in a project by selecting the parts of its address one after the other. */
export function useUnitSelection(parts: readonly UnitPart[], homes: readonly ProjectHome[]) {
  const [selected, setSelected] = useState<{ [part in UnitPart]?: string }>({})
  const steps: Step[] = []
  let remaining = homes
  let isComplete = true
  for (const part of parts) {
    const options = isComplete ? sortStrings([...new Set(remaining.flatMap(home => home[part] ?? []))]) : []
    // A single option is selected automatically.
    const value = isComplete ? (selected[part] ?? (options.length === 1 ? options[0] : undefined)) : undefined
    steps.push({ part, options, value })
    // Skip a part of the address, such as the block, if it is unknown for all remaining homes.
    if (options.length === 0) continue
    if (value === undefined) isComplete = false
    else remaining = remaining.filter(home => home[part] === value)
  }

  return {
    steps,
    unit: isComplete ? remaining[0] : undefined,
    /** Selects a part of the address, and clears the parts that come after it. */
    selectPart: (part: UnitPart, value: string) => {
      const above = parts.slice(0, parts.indexOf(part))
      setSelected({ ...Object.fromEntries(above.map(each => [each, selected[each]])), [part]: value })
    }
  }
}
