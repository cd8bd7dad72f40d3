import { injectViewId } from '@platform/injectViewId'
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { GlowingView } from './GlowingView'

interface SkeletonLoaderProps {
  width?: DimensionValue
  height?: DimensionValue
  style?: StyleProp<ViewStyle>
  /** Tests of internal builds find it by this. */
  id?: string
  testID?: string
}

/** A pale block that pulses where something loads. */
export const SkeletonLoader = ({ width, height, style, id, testID }: SkeletonLoaderProps) => (
  <GlowingView
    {...(testID ? { testID } : injectViewId(id))}
    isGlowing
    to={1}
    style={[styles.skeletonLoader, { width, height }, style]}
  />
)

const block = { backgroundColor: '#EFF1F5', borderRadius: 16 }

/** `placeholder` is the same block, for those that keep still. */
export const styles = StyleSheet.create({ skeletonLoader: block, placeholder: block })
