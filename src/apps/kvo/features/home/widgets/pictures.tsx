import { openExternally } from '@platform/links/outsideLinks'
import { Image } from '@vimble/packages/kelvaro/Image'
import { WEB } from '../../../base/constants/screenNames'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { canOpenLink } from '../../../kit/links/openCTA'
import { openURL } from '../../../kit/links/openURL'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { Platform, useTheme } from '../../../kit/theme'
import { WidgetCard } from './Widget'
import { ctaId, type WidgetRecord } from './WidgetRecord'

const openPage = (uri?: string, headerTitle?: string) => {
  if (!uri) return
  openURL(WEB, {
    uri,
    headerTitle,
    useSafe: true,
    useToolbar: true,
    iconGoBack: IconDorvelle.icons.Close,
    iconStyle: { marginRight: Platform.SizeScale(16), fontSize: Platform.SizeScale(17) }
  })
}

/** An image with a caption, which opens a page outside the app. */
export function CustomWidgetOne({ id, cta, data }: WidgetRecord<{ thumbnail: string; caption: string }>) {
  const { homeWidget: styles } = useTheme()
  return (
    <WidgetCard id={id}>
      <Touchable id={ctaId(id)} disabled={!cta} onPress={cta ? () => void openExternally(cta) : undefined}>
        {data?.thumbnail ? <Image source={data.thumbnail} style={styles.picture} /> : null}
        {data?.caption ? <Text>{data.caption}</Text> : null}
      </Touchable>
    </WidgetCard>
  )
}

/** An image with a title and a text, which opens a page inside the app. */
export function CustomWidgetTwo({ id, title, cta, data }: WidgetRecord<{ thumbnail: string; description: string }>) {
  const { homeWidget: themeStyles } = useTheme()
  const canOpen = canOpenLink(cta)
  return (
    <WidgetCard id={id}>
      <Touchable id={ctaId(id)} disabled={!canOpen} onPress={canOpen ? () => openPage(cta, title) : undefined}>
        {data?.thumbnail ? <Image source={data.thumbnail} style={themeStyles.picture} /> : null}
        {title ? <Text type={Text.types.Title}>{title}</Text> : null}
        {data?.description ? <Text style={themeStyles.text}>{data.description}</Text> : null}
      </Touchable>
    </WidgetCard>
  )
}

export function ImageBannerWidgetTypeOne({ id, title, cta, data }: WidgetRecord<{ url: string }>) {
  const { homeWidget, imageBanner: themeStyles } = useTheme()
  if (!data?.url) return null
  const canOpen = canOpenLink(cta)
  return (
    <WidgetCard id={id}>
      <Touchable
        id={ctaId(id)}
        accessibilityLabel={title}
        disabled={!canOpen}
        style={themeStyles.container}
        onPress={canOpen ? () => openPage(cta, title) : undefined}
      >
        <Image source={data.url} contentFit="contain" style={[homeWidget.picture, themeStyles.image]} />
      </Touchable>
    </WidgetCard>
  )
}
