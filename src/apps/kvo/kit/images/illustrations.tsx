/*
 * Wraps pictures as components with a default size. The caller's props go to `Image`, and the
 * caller's `style` comes last in the array, so it overrides the defaults one property at a time.
 */
import type { PictureProps } from '@vimble/image/createPicture'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet } from 'react-native'

type IllustrationProps = Omit<PictureProps, 'source'>

/** Shown when the server can't be reached or the phone is offline. */
export const ServerError = ({ style, ...rest }: IllustrationProps) => (
  <Image {...rest} source={require('./pictures/serverError.svg')} style={[styles.serverError, style]} />
)

/** Illustration for messages about missing data. */
export const NoData = ({ style, ...rest }: IllustrationProps) => (
  <Image {...rest} source={require('./pictures/noData.svg')} style={[styles.noData, style]} />
)

export const ListingsPerformance = ({ style, ...rest }: IllustrationProps) => (
  <Image {...rest} source={require('./pictures/listingsPerformance.svg')} style={[styles.performance, style]} />
)

/**
 * `serverError` is a square of at most 138, even in a parent 300 wide. `noData` follows its
 * parent: at a width of 148 it is 82 high.
 */
const styles = StyleSheet.create({
  serverError: { width: '100%', aspectRatio: 1, maxWidth: 138, maxHeight: 138 },
  noData: { width: '100%', aspectRatio: 74 / 41, maxWidth: '100%', maxHeight: '100%' },
  performance: { width: 160, height: 120 }
})
