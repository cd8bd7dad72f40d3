import { useApolloClient } from '@apollo/client/react'
import { referenceData } from '../../base/codes/referenceData'
import { UserHelper } from '../../base/formats/UserHelper'
import { usePages } from '../../base/requests/usePages'
import { translate } from '../../base/texts/translate'
import { ResultList } from '../../kit/lists/ResultList'
import type { AgentRecord } from './records'
import { SelectorRow } from './SelectorRow'
import { USERS_QUERY } from './USERS_QUERY'

export interface ReferenceAgent {
  id: number
  organisationId?: number | null
}

interface AgentsQueryProps {
  /** Set to "filter" to filter a list by agent. The option for no particular agent is then "All" instead of "None". */
  type?: string
  keyword: string | null
  /** The primary agent, who determines which other agents are offered. */
  primaryAgent?: ReferenceAgent | null
  isPrimaryAgent?: boolean
  selectedNoneAgent?: boolean
  /** ID of the selected agent. Null if "All" or "None" is selected. */
  selectedId?: number | null
  /** Called with null if the agent selects "all" or "none". */
  onPressItem: (agent: AgentRecord | null) => void
}

/** A list of agents, with "All" or "None" as its first row. */
export function AgentsQuery({
  type,
  keyword,
  primaryAgent,
  isPrimaryAgent = false,
  selectedNoneAgent = false,
  selectedId,
  onPressItem
}: AgentsQueryProps) {
  const client = useApolloClient()
  const isFilter = type === 'filter'
  const organisationId = isPrimaryAgent && !isFilter ? null : primaryAgent?.organisationId
  const { items, ...list } = usePages(JSON.stringify([keyword, organisationId]), async page => {
    const roleCode = referenceData.roleCodes.agent
    const variables = {
      keyword,
      roleCode,
      organisationId: organisationId && Number(organisationId),
      page: page === undefined ? undefined : Number(page)
    }
    const { data } = await client.query({ query: USERS_QUERY, variables })
    return data?.users
  })

  const isOffered = (agent: AgentRecord) => {
    if (!isPrimaryAgent) return agent.id !== primaryAgent?.id && agent.organisationId === primaryAgent?.organisationId
    return selectedNoneAgent || !primaryAgent || agent.id !== primaryAgent.id
  }
  const nobody: AgentRecord = {
    id: null,
    fullName: translate(isFilter ? 'all' : 'none'),
    organisationId: primaryAgent?.organisationId
  }
  return (
    <ResultList
      {...list}
      items={items && [nobody, ...items].filter(isOffered)}
      keyOf={({ id }) => String(id)}
      renderRow={agent => (
        <SelectorRow
          id={agent.id}
          title={UserHelper.getName(agent.fullName)}
          email={agent.email}
          isSelected={agent.id === selectedId}
          showAvatar={agent.id !== null}
          imageUrl={agent.avatar}
          onPressItem={id => onPressItem(id === null ? null : agent)}
        />
      )}
    />
  )
}
