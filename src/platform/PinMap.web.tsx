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
import { leafletStyles } from './leafletStyles'
import { mapTiles } from './mapTiles'
import type { MapPlaceProps, MapWindow, PinMapProps } from './PinMapProps'
import { useEffectEvent } from './useEffectEvent'

/** `moved` is missing from Leaflet's types. */
interface Dragging extends Handler {
  moved(): boolean | undefined
}

const leastZoom = 1
const mostZoom = 22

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
export function PinMap({ ref, camera, isInPage = false, onRest, label, style, children }: PinMapProps) {
  const ground = useRef<View>(null)
  const [map, setMap] = useState<LeafletMap>()
  const start = useRef(camera).current
  const tellRest = useEffectEvent(onRest)

  useImperativeHandle(
    ref,
    () => ({
      show: ({ latitude, longitude, zoom }) => map?.setView([latitude, longitude], zoom),
      zoomBy(steps, around) {
        if (!map) return
        const { latitude, longitude } = { ...toPlace(map.getCenter()), ...around }
        map.setView([latitude, longitude], Math.max(leastZoom, map.getZoom() + steps))
      }
    }),
    [map]
  )

  useEffect(() => {
    const element = ground.current as unknown as HTMLElement
    const own = createMap(element, {
      zoomControl: false,
      minZoom: leastZoom,
      maxZoom: mostZoom,
      dragging: !isInPage || !matchMedia('(any-pointer: coarse)').matches,
      scrollWheelZoom: !isInPage
    })
    own.attributionControl.setPrefix(false)
    tileLayer(mapTiles.address, {
      attribution: mapTiles.attribution,
      maxNativeZoom: mapTiles.sharpestZoom,
      maxZoom: mostZoom
    }).addTo(own)
    own.setView([start.latitude, start.longitude], start.zoom)
    const rest = () => tellRest(windowOf(own))
    own.on('moveend', rest)
    rest()
    setMap(own)

    // Dragging the map by one of its pins doesn't press the pin.
    const dropDragged = (event: MouseEvent) => {
      if (event.detail > 0 && (own.dragging as Dragging).moved()) event.stopPropagation()
    }
    element.addEventListener('click', dropDragged, true)
    const sizes = new ResizeObserver(() => {
      // A hidden screen has no size.
      if (element.clientWidth > 0) own.invalidateSize({ animate: false })
    })
    sizes.observe(element)
    return () => {
      element.removeEventListener('click', dropDragged, true)
      sizes.disconnect()
      own.remove()
    }
  }, [isInPage, start])

  return (
    <View role="region" aria-label={label} style={[styles.frame, style]}>
      <style href="place-map" precedence="default">
        {leafletStyles}
      </style>
      <View ref={ground} style={styles.ground} />
      <MapContext value={map}>{map && children}</MapContext>
    </View>
  )
}

/** Makes a `Pressable` in a `MapPlace` work. */
export const usePinPress = (onPress: () => void) => ({ onPress })

/** A pin. The middle of its bottom edge marks the place. */
export function MapPlace({ latitude, longitude, isInFront = false, children }: MapPlaceProps) {
  const map = useContext(MapContext)!
  const [holder] = useState(() => {
    const element = document.createElement('div')
    element.style.cssText = 'position: absolute; width: max-content; transform: translate(-50%, -100%)'
    // Without this, a double click on a pin also zooms the map.
    element.addEventListener('dblclick', event => event.stopPropagation())
    return element
  })

  const [marker] = useState(() =>
    createMarker([latitude, longitude], {
      icon: divIcon({ html: holder, className: '', iconSize: [0, 0] }),
      interactive: false,
      keyboard: false
    })
  )

  useEffect(() => {
    marker.addTo(map)
    const bringIntoSight = () => {
      if (holder.querySelector(':focus-visible')) map.panInside(marker.getLatLng(), { padding: [60, 60] })
    }
    holder.addEventListener('focusin', bringIntoSight)
    return () => {
      holder.removeEventListener('focusin', bringIntoSight)
      marker.remove()
    }
  }, [map, marker, holder])
  useEffect(() => {
    marker.setLatLng([latitude, longitude]).setZIndexOffset(isInFront ? 10_000 : 0)
  }, [marker, latitude, longitude, isInFront])

  return createPortal(children, holder)
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#a1a1a1', zIndex: 0 }
})
