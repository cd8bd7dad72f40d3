import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Text, useVimble } from '@vimble/packages/listing-creation'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { StyleSheet, View } from 'react-native'

export interface ReviewDetailItem {
  key?: string
  icon?: Glyph
  iconColor?: ColorToken
  icons?: { icon: Glyph; iconColor: ColorToken }[]
  value: string
  subtext?: string
  subtextColor?: ColorToken
}

export interface ReviewRow {
  title: string
  items: readonly ReviewDetailItem[]
}

interface ReviewDetailRowProps extends ReviewRow {
  useUnifiedAdProductLayout?: boolean
}

const iconsOf = ({ icons, icon, iconColor }: ReviewDetailItem) =>
  icons?.length ? icons : icon ? [{ icon, iconColor }] : []

function ReviewItem({ item, isUnified }: { item: ReviewDetailItem; isUnified: boolean }) {
  const marginLeft = useVimble().spacing('x1')
  const icons = iconsOf(item)
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        {icons.map(({ icon, iconColor }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the icons of a line never change their order
          <View key={index} style={styles.icon}>
            <Icon icon={icon} color={iconColor} width={16} height={16} />
          </View>
        ))}
        <Text typography={isUnified ? 'label/s' : 'body/s'} style={[styles.value, icons.length > 0 && { marginLeft }]}>
          {item.value}
        </Text>
      </View>
      {item.subtext ? (
        <Text
          typography={isUnified ? 'caption/xs' : 'body/s'}
          color={item.subtextColor ?? 'text/active/secondary'}
          style={styles.subtext}
        >
          {item.subtext}
        </Text>
      ) : null}
    </View>
  )
}

/** A row of the review, such as the credits for each marketplace. */
export function ReviewDetailRow({ title, items, useUnifiedAdProductLayout = false }: ReviewDetailRowProps) {
  return (
    <View style={styles.row}>
      <Text typography="label/s" style={styles.title}>
        {items.length > 0 ? title : `${title}    -`}
      </Text>
      {items.length > 0 && (
        <View style={styles.items}>
          {items.map((item, index) => (
            <ReviewItem key={item.key ?? `${item.value}-${index}`} item={item} isUnified={useUnifiedAdProductLayout} />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  title: { flex: 1 },
  items: { flex: 2 },
  item: { marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, borderRadius: 8, overflow: 'hidden' },
  value: { flexShrink: 1 },
  subtext: { marginTop: 2 }
})
