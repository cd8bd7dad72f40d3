import { useApolloClient } from '@apollo/client/react'
import { referenceData } from '../../base/codes/referenceData'
import { UserHelper } from '../../base/formats/UserHelper'
import { usePages } from '../../base/requests/usePages'
import { translate } from '../../base/texts/translate'
import { ResultList } from '../../kit/lists/ResultList'
import { ORGANISATIONS_QUERY } from './ORGANISATIONS_QUERY'
import type { OrganisationRecord } from './records'
import { SelectorRow } from './SelectorRow'

export interface OrganisationMember {
  organisation?: { isBranch?: boolean | null } | null
}

interface OrganisationsQueryProps {
  searchText: string | null
  /** The signed-in agent. Members of a branch can only select branches. */
  user?: OrganisationMember | null
  /** ID of the selected organisation, or null for "All". */
  selectedId?: number | null
  /** Called with null for "All", the first row. */
  onPressItem: (organisation: OrganisationRecord | null) => void
}

/** A list of organisations, with "All" as its first row. */
export function OrganisationsQuery({ searchText, user, selectedId, onPressItem }: OrganisationsQueryProps) {
  const client = useApolloClient()
  const organisationTypeCode = user?.organisation?.isBranch ? referenceData.organisationTypeCode.branch : null
  const { items, ...list } = usePages(JSON.stringify([searchText, organisationTypeCode]), async page => {
    const variables = { organisationTypeCode, sortBy: 'nameAsc', searchText, page }
    const { data } = await client.query({ query: ORGANISATIONS_QUERY, variables })
    return data?.organisations
  })
  const all: OrganisationRecord = { id: null, name: translate('all') }
  return (
    <ResultList
      {...list}
      items={items && [all, ...items]}
      keyOf={({ id }) => String(id)}
      renderRow={organisation => (
        <SelectorRow
          id={organisation.id}
          isSelected={organisation.id === selectedId}
          title={UserHelper.getName(organisation.name)}
          onPressItem={id => onPressItem(id === null ? null : organisation)}
        />
      )}
    />
  )
}
