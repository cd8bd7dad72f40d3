import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { SkeletonLoader } from '@vimble/placeholder/SkeletonLoader'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { numberWithCommas } from '../../../../base/formats/numbers'
import { canOpenLink, openCTA } from '../../../../kit/links/openCTA'
import { Touchable } from '../../../../kit/press/Touchable'
import type { CountItem } from '../ItemList'
import { CARD_HEIGHT, CARD_WIDTH, THUMBNAIL_SIZE } from './filters'
import type { ListingPreviewItem } from './useListingManagementPreview'

export type SummaryIcon = ComponentProps<typeof Icon>['icon']

interface CardProps {
  id?: string
  style?: ViewStyle
  onPress?: () => void
  children: ReactNode
}

const Card = ({ id, style, onPress, children }: CardProps) => (
  <Touchable id={id} disabled={!onPress} onPress={onPress}>
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="large"
      style={[styles.card, style]}
    >
      {children}
    </Surface>
  </Touchable>
)

interface ListingSummaryCardProps {
  data: CountItem
  icon: SummaryIcon
  onPress?: () => void
}

/** Card with the number of listings of one kind. */
export function ListingSummaryCard({ data, icon, onPress }: ListingSummaryCardProps) {
  const { id, name, value, cta, title } = data
  const open = onPress ?? (canOpenLink(cta) ? () => openCTA(cta, title ?? undefined) : undefined)
  return (
    <Card id={id || `listing-summary-card-${name}`} style={styles.count} onPress={open}>
      <View style={styles.ends}>
        <Surface backgroundColor="fill/neutral/primary" style={styles.badge}>
          <Icon icon={icon} width={16} height={16} color="icon/active/primary" />
        </Surface>
        {open && <Icon icon={ChevronRightSmallFill} width={16} height={16} color="icon/active/secondary" />}
      </View>
      <View style={styles.ends}>
        <Text typography="body/xs" color="text/active/secondary" numberOfLines={2} style={styles.free}>
          {name}
        </Text>
        <Text typography="label/l" color="text/active/primary">
          {numberWithCommas(value ?? 0)}
        </Text>
      </View>
    </Card>
  )
}

export const SeeAllCard = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Card id="listing-preview-see-all-card" style={styles.seeAll} onPress={onPress}>
    <Text typography="label/s" color="text/active/primary">
      {title}
    </Text>
    <Icon icon={ChevronRightSmallFill} width={16} height={16} color="icon/active/primary" />
  </Card>
)

export function ListingPreviewCard({ listing, onPress }: { listing: ListingPreviewItem; onPress?: () => void }) {
  const { spacing } = useVimble()
  const { id, headline, typeText, propertyTypeText, floorArea, price, thumbnailUrl } = listing
  return (
    <Card id={`listing-preview-${id}`} style={{ ...styles.preview, padding: spacing('x3') }} onPress={onPress}>
      <Surface backgroundColor="fill/neutral/primary" borderRadius="small" style={styles.thumbnail}>
        {thumbnailUrl && <Image source={thumbnailUrl} style={StyleSheet.absoluteFill} />}
      </Surface>
      <View style={[styles.free, { marginHorizontal: spacing('x4') }]}>
        <Text typography="label/s" numberOfLines={1}>
          {headline}
        </Text>
        <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
          {[typeText, propertyTypeText, floorArea].filter(Boolean).join(' · ')}
        </Text>
        <Text typography="label/s" numberOfLines={1}>
          {price}
        </Text>
      </View>
    </Card>
  )
}

export function ListingPreviewCardSkeleton() {
  const { spacing } = useVimble()
  return (
    <Card style={{ ...styles.preview, padding: spacing('x3') }}>
      <SkeletonLoader width={THUMBNAIL_SIZE} height={THUMBNAIL_SIZE} style={{ borderRadius: 4 }} />
      <View style={[styles.free, { marginHorizontal: spacing('x4') }]}>
        <SkeletonLoader width="100%" height={16} />
        <View style={{ flexDirection: 'row', gap: spacing('x2'), marginTop: spacing('x2') }}>
          <SkeletonLoader width="60%" height={14} />
          <SkeletonLoader width={32} height={14} />
        </View>
        <SkeletonLoader width="45%" height={14} style={{ marginTop: spacing('x2') }} />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  count: { width: 204, height: 128, padding: 16, justifyContent: 'space-between' },
  ends: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  free: { flex: 1 },
  seeAll: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4
  },
  preview: { width: CARD_WIDTH, height: CARD_HEIGHT, flexDirection: 'row' },
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, overflow: 'hidden' }
})
