import { Image } from '@vimble/packages/kelvaro/Image'
import { useMemo, useState } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { noListingImage } from '../../../kit/images/emptyStates'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { getCardImageSource } from '../../../stores/featured-agent/slots'

interface SlotPictureProps {
  id: string
  slotData: Pick<FeaturedAgentSlot, 'imageUrl'>
  style: StyleProp<ImageStyle>
}

/** Photo of a slot, or a placeholder if it has none or loading fails. */
export function SlotPicture({ id, slotData: { imageUrl }, style }: SlotPictureProps) {
  const source = useMemo(() => getCardImageSource({ imageUrl }), [imageUrl])
  const [failedUrl, setFailedUrl] = useState<string | null>()
  const hasPicture = source !== undefined && failedUrl !== imageUrl
  return (
    <Image
      id={id}
      source={hasPicture ? source : noListingImage}
      contentFit={hasPicture ? 'cover' : 'contain'}
      style={style}
      onError={() => setFailedUrl(imageUrl)}
    />
  )
}
