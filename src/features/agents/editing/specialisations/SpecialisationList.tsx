import type { Specialization } from '@core/agent-profile/AgentProfile'
import { useMemo } from 'react'
import { getVimbleIcon } from '../../career/getVimbleIcon'
import { CheckBoxListItemWrapper } from '../../parts/selection/CheckBoxListItemWrapper'

interface SpecialisationListProps {
  items: readonly Specialization[]
  selectedIds: readonly string[]
  onSelectionChange: (ids: string[]) => void
}

export function SpecialisationList({ items, selectedIds, onSelectionChange }: SpecialisationListProps) {
  const rows = useMemo(
    () =>
      items.map(({ id, description, code }) => ({
        id: String(id),
        value: String(id),
        name: description,
        icon: getVimbleIcon(code)
      })),
    [items]
  )
  return (
    <CheckBoxListItemWrapper
      items={rows}
      checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
    />
  )
}
