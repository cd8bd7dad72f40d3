import { Image } from '@vimble/packages/kelvaro/Image'
import { type ComponentProps, memo } from 'react'
import { View } from 'react-native'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

export interface SpotlightBannerProps {
  title: string
  detail: string
  img: ComponentProps<typeof Image>['source']
  imageStyle?: ComponentProps<typeof Image>['style']
  isImageBorderHidden?: boolean
}

function SpotlightBannerBase({ title, detail, img, imageStyle, isImageBorderHidden = false }: SpotlightBannerProps) {
  const { spotlightBanner: styles } = useTheme()
  return (
    <View style={styles.container}>
      <Image
        source={img}
        contentFit="contain"
        style={[imageStyle ?? styles.image, !isImageBorderHidden && styles.imageBorder]}
      />
      <View style={styles.textContainer}>
        <Text type={Text.types.BodyBold2}>{title}</Text>
        <Text type={Text.types.SubText2}>{detail}</Text>
      </View>
    </View>
  )
}

/** Banner about one benefit of an ad product. */
export const SpotlightBanner = memo(SpotlightBannerBase)
