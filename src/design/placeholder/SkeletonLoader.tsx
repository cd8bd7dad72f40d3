import { injectViewId } from '@platform/react/injectViewId'
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { PulsingView } from './PulsingView'

interface SkeletonLoaderProps {
  width?: DimensionValue
  height?: DimensionValue
  style?: StyleProp<ViewStyle>
  /** Sets the test ID in internal builds, unless `testID` is set. */
  id?: string
  testID?: string
}

/** A pulsing block in place of content that is loading. */
export const SkeletonLoader = ({ width, height, style, id, testID }: SkeletonLoaderProps) => (
  <PulsingView
    {...(testID ? { testID } : injectViewId(id))}
    isGlowing
    to={1}
    style={[styles.skeletonLoader, { width, height }, style]}
  />
)

const block = { backgroundColor: '#EFF1F5', borderRadius: 16 }

/** `placeholder` looks like `skeletonLoader`, but is for placeholders that don't pulse. */
export const styles = StyleSheet.create({ skeletonLoader: block, placeholder: block })
