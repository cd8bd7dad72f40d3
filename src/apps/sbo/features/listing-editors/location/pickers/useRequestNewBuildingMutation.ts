import { useApolloClient } from '@apollo/client/react'
import { useRef } from 'react'
import { ApolloHelper } from '../../../../base/errors/ApolloHelper'
import { translate } from '../../../../base/texts/translate'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { buildingReportErrorText } from '../../../../stores/places/buildingReportErrorText'
import {
  type BuildingRequest,
  REQUEST_NEW_BUILDING_MUTATION
} from '../../../../stores/places/REQUEST_NEW_BUILDING_MUTATION'

interface Request {
  input: BuildingRequest
  successCallback?: () => void
}

/** Reports a missing or wrong building. If the report is accepted, the location step shows a message. */
export function useRequestNewBuildingMutation() {
  const client = useApolloClient()
  const { setIsReportIssueLoading, setIsReportIssueSuccess } = useListingsCreation()
  const isSending = useRef(false)

  async function requestNewBuildingMutation({ input, successCallback }: Request): Promise<void> {
    if (isSending.current) return
    isSending.current = true
    setIsReportIssueLoading(true)
    try {
      const { data } = await client.mutate({ mutation: REQUEST_NEW_BUILDING_MUTATION, variables: { input } })
      const isAccepted = Boolean(data?.response?.data)
      if (isAccepted) successCallback?.()
      else ApolloHelper.handleError(translate('error_reason_general'))
      setIsReportIssueSuccess(isAccepted)
    } catch (error) {
      setIsReportIssueSuccess(false)
      ApolloHelper.handleError(buildingReportErrorText(error))
    }
    isSending.current = false
    setIsReportIssueLoading(false)
  }
  return { requestNewBuildingMutation }
}
