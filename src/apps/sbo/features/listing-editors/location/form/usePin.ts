import { useApolloClient } from '@apollo/client/react'
import { soon } from '@core/network/soon'
import { useEffectEvent } from '@platform/useEffectEvent'
import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from 'react'
import { apolloClientLogger } from '../../../../base/graphql/apolloClientLogger'
import { useNewest } from '../../../../base/requests/newest'
import { emptyMap, type StepMap } from '../../../../stores/listing-creation/StepLocation'
import { GEOCODE_QUERY } from '../../listing/placeQueries'
import { setMapCoordinates } from './placeStep'

interface Pinned {
  /** What is looked up. Nothing without it. */
  address: string
  /** The property lies in a building of the list. Once its place is known, no address can be nearer. */
  isInBuilding: boolean
  /** Its part that is chosen, not typed. The pin follows it at once. */
  places: string
  map: StepMap
  setMap: Dispatch<SetStateAction<StepMap>>
}

/** Keeps the map's pin at the address of the step. */
export function usePin({ address: wanted, isInBuilding, places, map, setMap }: Pinned) {
  const address = isInBuilding && map.mapLatitude !== null ? '' : wanted
  const client = useApolloClient()
  const newest = useNewest()
  const [isRunning, setRunning] = useState(false)
  const [isFailed, setFailed] = useState(false)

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
      // A building may have been chosen meanwhile, which brings its own place.
      if (lat && lng) {
        setMap(current => (current.address === address ? setMapCoordinates(current, lat, lng, address) : current))
      }
    } catch (error) {
      apolloClientLogger({ key: 'Geocode', error })
      setFailed(true)
    }
    setRunning(false)
  }
  /** The agent has left a field of the address. */
  const follow = useEffectEvent(() => {
    if (address && address !== map.address) void look()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: typed parts are followed when their field is left
  useEffect(() => follow(), [places])

  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isRunning) waiting.current?.()
  })
  /** Ends when the pin stands for what the agent has typed last, or could not be found soon. */
  const settle = useEffectEvent(
    () =>
      new Promise<void>(resolve => {
        const isBehind = address !== '' && (address !== map.address || isFailed)
        if (!isBehind && !isRunning) return resolve()
        waiting.current = () => {
          waiting.current = undefined
          resolve()
        }
        if (isBehind) void look()
      })
  )
  return { follow, settle: () => soon(settle()), onRetry: isFailed ? () => void look() : undefined }
}
