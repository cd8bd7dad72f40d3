import { Image } from '@vimble/packages/kelvaro/Image'
import { memo } from 'react'
import { View } from 'react-native'
import { selectByMarket } from '../../base/constants/build'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Platform } from '../theme/Platform'
import { ZEPHRAS } from './banners'
import { getRegularImage, getZephraImage, previewSize } from './previews'
import { SpotlightBanner } from './SpotlightBanner'

interface ZephraProps {
  /** Previews the desktop site instead of the mobile one. */
  isDesktop?: boolean
}

/** Explains the ad product Zephra, with a preview of what buyers see. */
export const Zephra = memo(({ isDesktop = false }: ZephraProps) => {
  const { spotlightBanner: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const size = previewSize(isDesktop)
  const first = { width: Platform.SizeScale(54), height: Platform.SizeScale(49) }
  return (
    <>
      {selectByMarket(ZEPHRAS)[locale]?.map((banner, index) => (
        <SpotlightBanner
          key={banner.title}
          {...banner}
          imageStyle={index === 0 ? first : undefined}
          isImageBorderHidden
        />
      ))}
      <Text type={Text.types.BodyBold2} style={styles.heading}>
        {formatMessage({ id: 'zephra.tab.title.preview' })}:
      </Text>
      <View style={styles.preview}>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'zephra.tab.title.preview.zephra' })}</Text>
        <Image source={getZephraImage(isDesktop)} contentFit="contain" style={size} />
      </View>
      <View style={styles.preview}>
        <Text type={Text.types.Caption}>{formatMessage({ id: 'spotlight.tab.title.preview.regular' })}</Text>
        <Image source={getRegularImage(isDesktop)} contentFit="contain" style={size} />
      </View>
    </>
  )
})
