import { Image } from '@vimble/packages/kelvaro/Image'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface BannerProps {
  title: string
  description: string
  img: number | string
  id?: string
}

/** An image beside a title and a description. */
export const Banner = memo(({ title, description, img, id }: BannerProps) => {
  const { promoteMarketingBanner: themeStyles } = useTheme()
  return (
    <View style={[themeStyles.container, styles.row]}>
      <Image source={img} contentFit="contain" style={themeStyles.image} />
      <View style={styles.texts}>
        <Text id={id && `${id}-title`} type={Text.types.BodyBold1} style={themeStyles.title}>
          {title}
        </Text>
        <Text id={id && `${id}-description`} style={themeStyles.description}>
          {description}
        </Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  texts: { flex: 1 }
})
