import { Image } from '@vimble/packages/kelvaro/Image'
import { memo } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { selectByMarket } from '../../base/constants/build'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Platform } from '../theme/Platform'
import { SPOTLIGHTS } from './banners'
import { getListingImage } from './previews'
import { SpotlightBanner } from './SpotlightBanner'

interface SpotlightProps {
  /** Previews the desktop site instead of the mobile one. */
  isDesktop?: boolean
}

/** Explains spotlights, and previews how buyers see them. */
export const Spotlight = memo(({ isDesktop = false }: SpotlightProps) => {
  const { spotlightBanner: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { width } = useWindowDimensions()
  const height = isDesktop ? Platform.SizeScale(155) : width
  return (
    <>
      {selectByMarket(SPOTLIGHTS)[locale]?.map(banner => (
        <SpotlightBanner key={banner.title} {...banner} />
      ))}
      <Text type={Text.types.BodyBold2} style={styles.heading}>
        {formatMessage({ id: 'spotlight.tab.title.preview' })}:
      </Text>
      {(['spotlight', 'regular'] as const).map(type => (
        <View key={type} style={styles.preview}>
          <Image source={getListingImage(type, isDesktop)} contentFit="contain" style={[styles.picture, { height }]} />
          <Text type={Text.types.Caption}>{formatMessage({ id: `spotlight.tab.title.preview.${type}` })}</Text>
        </View>
      ))}
    </>
  )
})
