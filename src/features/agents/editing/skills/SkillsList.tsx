import type { Skill } from '@service/marketplace-bff/AgentProfileApi'
import { useVimble } from '@vimble/packages/agent-profile'
import { useMemo } from 'react'
import { getVimbleIcon } from '../../career/getVimbleIcon'
import { CheckBoxListItemWrapper } from '../../parts/selection/CheckBoxListItemWrapper'
import { SearchableMultiSelect } from '../../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface SkillsListProps {
  skills: readonly Skill[]
  selectedIds: readonly string[]
  /** Limit shown to the agent. The parent enforces it when saving. */
  maxItems: number
  onSelectionChange: (ids: string[]) => void
}

export function SkillsList({ skills, selectedIds, maxItems, onSelectionChange }: SkillsListProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const items = useMemo(
    () => skills.map(({ id, name, code }) => ({ id: String(id), value: String(id), name, icon: getVimbleIcon(code) })),
    [skills]
  )
  return (
    <SearchableMultiSelect style={{ gap: spacing('x4') }}>
      <SearchableMultiSelect.Helper.Hint
        hint={t('select_up_to', { max: maxItems })}
        style={{ paddingHorizontal: spacing('x4'), paddingTop: spacing('x4') }}
      />
      <SearchableMultiSelect.List>
        <CheckBoxListItemWrapper
          items={items}
          checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
        />
      </SearchableMultiSelect.List>
    </SearchableMultiSelect>
  )
}
