import { injectViewId } from '@platform/react/injectViewId'
import { useCarousel } from '@vimble/packages/kelvaro/Carousel'
import { Image } from '@vimble/packages/kelvaro/Image'
import { useEffect } from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import { Colors } from '../../kit/theme'
import type { FloorPlan } from './FloorPlan'
import { useZoom } from './useZoom'

interface GalleryItemProps {
  id: string
  data: FloorPlan
  onZoom: (isZoomed: boolean) => void
}

/** A floor plan that fills the window, and can be zoomed. */
export function GalleryItem({ id, data, onZoom }: GalleryItemProps) {
  const window = useWindowDimensions()
  const { panHandlers, reset, transform } = useZoom(window, onZoom)
  const { currentIndex } = useCarousel()
  // An enlarged plan would cover the previous one, and block swiping.
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets the zoom whenever the agent turns the page
  useEffect(reset, [currentIndex])
  return (
    <Animated.View
      {...injectViewId(id)}
      {...panHandlers}
      style={[styles.ground, { width: window.width, height: window.height, transform }]}
    >
      <Image source={data.url || data.V550 || undefined} alt={data.description ?? undefined} style={styles.plan} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.white },
  plan: { width: '100%', height: '100%', pointerEvents: 'none' }
})
