import { useApolloClient } from '@apollo/client/react'
import { bestEffort } from '@core/network/bestEffort'
import { useEffectEvent } from '@platform/useEffectEvent'
import { type Dispatch, type SetStateAction, useEffect, useRef, useState } from 'react'
import { apolloClientLogger } from '../../../../base/graphql/apolloClientLogger'
import { useLatestRequest } from '../../../../base/requests/latestRequest'
import { emptyMap, type StepMap } from '../../../../stores/listing-creation/StepLocation'
import { GEOCODE_QUERY } from '../../listing/placeQueries'
import { setMapCoordinates } from './placeStep'

interface Pinned {
  /** The address to look up. Empty if there is none. */
  address: string
  /** Whether the property is in a known building. Its position is more precise than any address. */
  isInBuilding: boolean
  /** The selected parts of the address. The pin follows them at once, unlike typed parts. */
  places: string
  map: StepMap
  setMap: Dispatch<SetStateAction<StepMap>>
}

/** Keeps the map's pin at the address of the step. */
export function usePin({ address: wanted, isInBuilding, places, map, setMap }: Pinned) {
  const address = isInBuilding && map.mapLatitude !== null ? '' : wanted
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [isRunning, setRunning] = useState(false)
  const [isFailed, setFailed] = useState(false)

  const look = async () => {
    setRunning(true)
    setFailed(false)
    // Remove the old pin, which would mark another address.
    setMap(({ markerKey }) => ({ ...emptyMap, markerKey, address }))
    try {
      const { data } = await ifLatest(
        client.query({ query: GEOCODE_QUERY, variables: { address }, fetchPolicy: 'no-cache' })
      )
      const { lat, lng } = data?.geocode ?? {}
      // The agent may have selected a building meanwhile, which has its own position.
      if (lat && lng) {
        setMap(current => (current.address === address ? setMapCoordinates(current, lat, lng, address) : current))
      }
    } catch (error) {
      apolloClientLogger({ key: 'Geocode', error })
      setFailed(true)
    }
    setRunning(false)
  }
  /** Called when the agent leaves a field of the address. */
  const follow = useEffectEvent(() => {
    if (address && address !== map.address) void look()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: typed parts are followed when their field is left
  useEffect(() => follow(), [places])

  const waiting = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isRunning) waiting.current?.()
  })
  /** Resolves when the pin matches the latest address, or the address can't be found. */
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
  return { follow, settle: () => bestEffort(settle()), onRetry: isFailed ? () => void look() : undefined }
}
