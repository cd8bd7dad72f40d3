import { useApolloClient } from '@apollo/client/react'
import { useCallback, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { useUser } from '../user/useUser'
import type { Lead } from './Lead'
import { LEAD_DETAILS_QUERY } from './leadQueries'

interface OpenLead {
  leadDetails?: Lead
  isLeadDetailsLoading: boolean
  leadDetailsError: boolean
}

const nothing: OpenLead = { isLeadDetailsLoading: false, leadDetailsError: false }

export function useGetLeadDetails() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const hasPreviewLink = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true
  const [open, setOpen] = useState(nothing)

  const fetchLeadDetails = useCallback(
    async (variables: { id: string }) => {
      // Clear the previous lead, so that the agent can't contact the wrong enquirer.
      setOpen({ ...nothing, isLeadDetailsLoading: true })
      try {
        const query = LEAD_DETAILS_QUERY(hasPreviewLink)
        const { data } = await ifLatest(client.query({ query, variables, fetchPolicy: 'no-cache' }))
        if (!data?.leadV2) throw new Error('Lead not found')
        setOpen({ ...nothing, leadDetails: data.leadV2 })
      } catch (error) {
        setOpen({ ...nothing, leadDetailsError: true })
        apolloClientLogger({ key: 'fetchLeadDetail', error })
      }
    },
    [client, ifLatest, hasPreviewLink]
  )

  /** Shows the given lead, or closes the current one if no lead is given. Ignores pending responses in both cases. */
  const setLeadDetails = useCallback(
    (leadDetails?: Lead) => {
      ifLatest.discard()
      setOpen({ ...nothing, leadDetails })
    },
    [ifLatest]
  )

  return { ...open, fetchLeadDetails, setLeadDetails }
}
