import { useCallback, useMemo, useState } from 'react'
import { localize } from '../../base/formats/localize'
import type { PlaceLevel } from '../places/SuggestedPlace'
import { useStudio } from '../studio/useStudio'
import type { StepLocation } from './StepLocation'

type Address = Pick<StepLocation, 'property' | 'street' | 'postCode' | 'township' | 'city' | 'state'>

const nameOf = (level: PlaceLevel) => localize(level.text)

/** State of the form that reports a missing or wrong building. */
export function useReportLocationIssue(location: Address) {
  const locationIssueTypes = useStudio().appData?.locationIssueTypes
  const [issueTypeCode, setIssueTypeCode] = useState<number | null>(null)
  const [state, setState] = useState<PlaceLevel | null>(location.state)
  const [city, setCity] = useState<string | null>(nameOf(location.city))
  const [township, setTownship] = useState<string | null>(nameOf(location.township))
  const [postalCode, setPostalCode] = useState<string | null>(location.postCode)
  const [street, setStreet] = useState<string | null>(location.street)
  const [remarks, setRemarks] = useState<string | null>(null)
  const [isReportIssueLoading, setIsReportIssueLoading] = useState(false)
  const [isReportIssueSuccess, setIsReportIssueSuccess] = useState(false)

  const clearReportLocationIssue = useCallback(() => {
    setIssueTypeCode(null)
    setState(null)
    for (const clear of [setCity, setTownship, setPostalCode, setStreet, setRemarks]) clear(null)
    setIsReportIssueLoading(false)
    setIsReportIssueSuccess(false)
  }, [])
  const setReportLocationDataFromAutosuggestion = useCallback((place: Address) => {
    setState(place.state)
    setCity(nameOf(place.city))
    setTownship(nameOf(place.township))
    setPostalCode(place.postCode)
    setStreet(place.street)
  }, [])

  return useMemo(() => {
    const names = [location.property, location.township, location.city, location.state].map(nameOf)
    const [building, ...places] = names
    return {
      /** The address currently entered in the step. */
      addressString: [building, location.street, location.postCode, ...places].filter(Boolean).join(', '),
      locationIssueTypes,
      issueTypeCode,
      setIssueTypeCode,
      state,
      setState,
      city,
      setCity,
      township,
      setTownship,
      postalCode,
      setPostalCode,
      street,
      setStreet,
      remarks,
      setRemarks,
      isReportIssueLoading,
      setIsReportIssueLoading,
      /** Whether the last report was accepted. */
      isReportIssueSuccess,
      setIsReportIssueSuccess,
      isreportButtonDisabled: !(
        issueTypeCode &&
        state &&
        nameOf(state) &&
        [city, township, postalCode, street].every(text => text?.trim())
      ),
      clearReportLocationIssue,
      setReportLocationDataFromAutosuggestion
    }
  }, [
    location,
    locationIssueTypes,
    issueTypeCode,
    state,
    city,
    township,
    postalCode,
    street,
    remarks,
    isReportIssueLoading,
    isReportIssueSuccess,
    clearReportLocationIssue,
    setReportLocationDataFromAutosuggestion
  ])
}
