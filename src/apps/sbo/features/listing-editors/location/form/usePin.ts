import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { apolloClientLogger } from '../../../../base/graphql/apolloClientLogger'
import { useNewest } from '../../../../base/requests/newest'
import { emptyMap } from '../../../../stores/listing-creation/StepLocation'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { GEOCODE_QUERY } from '../../listing/placeQueries'
import { addressOf, setMapCoordinates } from './placeStep'

/** Keeps the map's pin at the address of the step. */
export function usePin() {
  const client = useApolloClient()
  const newest = useNewest()
  const { location, freeTextTownship, map, setMap, showFirstStepFields } = useListingsCreation()
  const { state, city, township } = location
  const [isRunning, setRunning] = useState(false)
  const [isFailed, setFailed] = useState(false)
  const address = addressOf(location, freeTextTownship)

  const look = async () => {
    setRunning(true)
    setFailed(false)
    // The old pin would mark another address.
    setMap(({ markerKey }) => ({ ...emptyMap, markerKey, address }))
    try {
      const { data } = await newest(
        client.query({ query: GEOCODE_QUERY, variables: { address }, fetchPolicy: 'no-cache' })
      )
      const { lat, lng } = data?.geocode ?? {}
      if (lat && lng) setMap(current => setMapCoordinates(current, lat, lng, address))
    } catch (error) {
      apolloClientLogger({ key: 'Geocode', error })
      setFailed(true)
    }
    setRunning(false)
  }
  /** The agent has left a field of the address. */
  const follow = useEffectEvent(() => {
    if (showFirstStepFields && address && address !== map.address) void look()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: places are chosen as a whole
  useEffect(() => follow(), [state, city, township])

  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isRunning) waiting.current?.()
  })
  /** Ends when the pin stands for what the agent has typed last. */
  const settle = useEffectEvent(
    () =>
      new Promise<void>(resolve => {
        const isBehind = showFirstStepFields && address !== '' && address !== map.address
        if (!isBehind && !isRunning) return resolve()
        waiting.current = () => {
          waiting.current = undefined
          resolve()
        }
        if (isBehind) void look()
      })
  )
  return { follow, settle, onRetry: isFailed ? () => void look() : undefined }
}
