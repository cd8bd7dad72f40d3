import {
  map as createMap,
  marker as createMarker,
  divIcon,
  type Handler,
  type Map as LeafletMap,
  tileLayer
} from 'leaflet'
import { createContext, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { StyleSheet, View } from 'react-native'
import { useEffectEvent } from '../react/useEffectEvent'
import { leafletStyles } from './leafletStyles'
import { mapTiles } from './mapTiles'
import type { MapPlaceProps, MapWindow, PinMapProps } from './PinMapProps'

/** `moved` is missing from Leaflet's types. */
interface Dragging extends Handler {
  moved(): boolean | undefined
}

const minZoom = 1
const maxZoom = 22

const MapContext = createContext<LeafletMap | undefined>(undefined)

const toPlace = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng })

function windowOf(map: LeafletMap): MapWindow {
  const bounds = map.getBounds()
  return {
    center: toPlace(map.getCenter()),
    zoom: map.getZoom(),
    northEast: toPlace(bounds.getNorthEast()),
    southWest: toPlace(bounds.getSouthWest())
  }
}

/** An interactive map. Its `MapPlace` children are the pins. */
export function PinMap({ ref, camera, scrollsWithPage = false, onMoveEnd, label, style, children }: PinMapProps) {
  const container = useRef<View>(null)
  const [map, setMap] = useState<LeafletMap>()
  const start = useRef(camera).current
  const reportMoveEnd = useEffectEvent(onMoveEnd)

  useImperativeHandle(
    ref,
    () => ({
      show: ({ latitude, longitude, zoom }) => map?.setView([latitude, longitude], zoom),
      zoomBy(steps, around) {
        if (!map) return
        const { latitude, longitude } = { ...toPlace(map.getCenter()), ...around }
        map.setView([latitude, longitude], Math.max(minZoom, map.getZoom() + steps))
      }
    }),
    [map]
  )

  useEffect(() => {
    const element = container.current as unknown as HTMLElement
    const newMap = createMap(element, {
      zoomControl: false,
      minZoom: minZoom,
      maxZoom: maxZoom,
      dragging: !scrollsWithPage || !matchMedia('(any-pointer: coarse)').matches,
      scrollWheelZoom: !scrollsWithPage
    })
    newMap.attributionControl.setPrefix(false)
    tileLayer(mapTiles.address, {
      attribution: mapTiles.attribution,
      maxNativeZoom: mapTiles.maxNativeZoom,
      maxZoom: maxZoom
    }).addTo(newMap)
    newMap.setView([start.latitude, start.longitude], start.zoom)
    const reportVisibleArea = () => reportMoveEnd(windowOf(newMap))
    newMap.on('moveend', reportVisibleArea)
    reportVisibleArea()
    setMap(newMap)

    // Dragging the map by one of its pins doesn't press the pin.
    const ignoreClickAfterDrag = (event: MouseEvent) => {
      if (event.detail > 0 && (newMap.dragging as Dragging).moved()) event.stopPropagation()
    }
    element.addEventListener('click', ignoreClickAfterDrag, true)
    const sizes = new ResizeObserver(() => newMap.invalidateSize({ animate: false }))
    sizes.observe(element)
    return () => {
      element.removeEventListener('click', ignoreClickAfterDrag, true)
      sizes.disconnect()
      newMap.remove()
    }
  }, [scrollsWithPage, start])

  return (
    <View role="region" aria-label={label} style={[styles.frame, style]}>
      <style href="place-map" precedence="default">
        {leafletStyles}
      </style>
      <View ref={container} style={styles.container} />
      <MapContext value={map}>{map && children}</MapContext>
    </View>
  )
}

/** Returns the props for a `Pressable` in a `MapPlace`. Browsers only need the handler. */
export const usePinPress = (onPress: () => void) => ({ onPress })

/** A pin. The middle of its bottom edge marks the place. */
export function MapPlace({ latitude, longitude, isInFront = false, children }: MapPlaceProps) {
  const map = useContext(MapContext)!
  const [pinElement] = useState(() => {
    const element = document.createElement('div')
    element.style.cssText = 'position: absolute; width: max-content; transform: translate(-50%, -100%)'
    // Without this, a double click on a pin also zooms the map.
    element.addEventListener('dblclick', event => event.stopPropagation())
    return element
  })

  const [marker] = useState(() =>
    createMarker([latitude, longitude], {
      icon: divIcon({ html: pinElement, className: '', iconSize: [0, 0] }),
      interactive: false,
      keyboard: false
    })
  )

  useEffect(() => {
    marker.addTo(map)
    const panIntoView = () => {
      if (pinElement.querySelector(':focus-visible')) map.panInside(marker.getLatLng(), { padding: [60, 60] })
    }
    pinElement.addEventListener('focusin', panIntoView)
    return () => {
      pinElement.removeEventListener('focusin', panIntoView)
      marker.remove()
    }
  }, [map, marker, pinElement])
  useEffect(() => {
    marker.setLatLng([latitude, longitude]).setZIndexOffset(isInFront ? 10_000 : 0)
  }, [marker, latitude, longitude, isInFront])

  return createPortal(children, pinElement)
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  container: { ...StyleSheet.absoluteFill, backgroundColor: '#a1a1a1', zIndex: 0 }
})
