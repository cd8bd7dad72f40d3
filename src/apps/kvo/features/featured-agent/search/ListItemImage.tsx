import { Image } from '@vimble/packages/kelvaro/Image'
import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { noListingImage } from '../../../kit/images/emptyStates'
import { Colors } from '../../../kit/theme'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { getCardImageSource } from '../../../stores/featured-agent/slots'

/** The picture on the card of a slot. */
export function ListItemImage({ data: { imageUrl } }: { data: FeaturedAgentSlot }) {
  const source = useMemo(() => getCardImageSource({ imageUrl }), [imageUrl])
  const [failedUrl, setFailedUrl] = useState<string | null>()
  const hasPicture = source !== undefined && failedUrl !== imageUrl
  return (
    <Image
      id="item-image"
      source={hasPicture ? source : noListingImage}
      contentFit={hasPicture ? 'cover' : 'contain'}
      style={styles.picture}
      onError={() => setFailedUrl(imageUrl)}
    />
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 96, backgroundColor: Colors.neutralPrimary } })
