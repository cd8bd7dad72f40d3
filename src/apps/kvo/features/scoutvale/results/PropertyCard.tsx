import { formatNumber } from '@core/numbers/formatNumber'
import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { BathOutline } from '@vimble/icons/BathOutline'
import { BedOutline } from '@vimble/icons/BedOutline'
import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { LawLegalTermsImprintBalanceOutline } from '@vimble/icons/LawLegalTermsImprintBalanceOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { DisplayItem } from './toDisplayItem'

const UNKNOWN = '–'
const isKnown = (value?: number | null): value is number => typeof value === 'number'
const numberText = (value?: number | null) => (isKnown(value) ? formatNumber(value) : UNKNOWN)

function moneyText(currency: string, amount?: number | null): string {
  if (!isKnown(amount)) return UNKNOWN
  return `${amount < 0 ? '-' : ''}${currency} ${formatNumber(Math.abs(amount))}`
}

const Detail = ({ icon, label, children }: { icon: Glyph; label?: string; children: string }) => (
  <View style={styles.detail}>
    <Icon icon={icon} width={16} height={16} />
    <Text typography="body/xs" aria-label={label && `${label}: ${children}`}>
      {children}
    </Text>
  </View>
)

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.header}>
    <Text typography="body/xs" color="text/active/secondary">
      {label}
    </Text>
    <View style={styles.values}>{children}</View>
  </View>
)

/** Card of a home whose owner may sell. */
export const PropertyCard = memo(({ data }: { data: DisplayItem }) => {
  const { formatMessage } = useLocalize()
  const { title, subtitle, badge, estimatedGains, currentValue, lastSold, floorArea, floorAreaUnit } = data
  const { percentage, absoluteValue, currency, isPositive } = estimatedGains
  return (
    <View {...injectViewId('scoutvale-prospect')} style={styles.card}>
      <View style={styles.header}>
        <View style={styles.names}>
          <Text typography="label/m">{title}</Text>
          {subtitle ? (
            <Text typography="body/xs" color="text/active/secondary">
              {subtitle}
            </Text>
          ) : null}
        </View>
        {badge && (
          <View style={styles.badge}>
            <BadgeSmall color={badge.type === 'MOP' ? 'lightTeal' : 'lightOrange'}>
              <BadgeSmall.Text>{badge.text}</BadgeSmall.Text>
            </BadgeSmall>
          </View>
        )}
      </View>
      <View style={styles.details}>
        <Detail icon={BedOutline} label={formatMessage({ id: 'scoutvale.prospect.bedrooms' })}>
          {numberText(data.bedrooms)}
        </Detail>
        <Detail icon={BathOutline} label={formatMessage({ id: 'scoutvale.prospect.bathrooms' })}>
          {numberText(data.bathrooms)}
        </Detail>
        <Detail icon={ExpandArrowEnlargeOutline}>{`${numberText(floorArea)} ${floorAreaUnit}`}</Detail>
        <Detail icon={LawLegalTermsImprintBalanceOutline}>{data.leaseType}</Detail>
      </View>
      <Fact label={formatMessage({ id: 'scoutvale.prospect.gains' })}>
        <Text typography="label/s" color={isPositive ? 'text/success/primary' : 'text/active/primary'}>
          {moneyText(currency, absoluteValue)}
        </Text>
        {isKnown(percentage) && <Text typography="body/xs">{`(${formatNumber(percentage)}%)`}</Text>}
      </Fact>
      <Fact label={formatMessage({ id: 'scoutvale.prospect.value' })}>
        <Text typography="label/s">{moneyText(currentValue.currency, currentValue.amount)}</Text>
      </Fact>
      <Fact label={formatMessage({ id: 'scoutvale.prospect.last_sold' })}>
        <Text typography="label/s">{moneyText(lastSold.currency, lastSold.amount)}</Text>
        {isKnown(lastSold.year) && <Text typography="body/xs">{`(${lastSold.year})`}</Text>}
      </Fact>
    </View>
  )
})

const styles = StyleSheet.create({
  card: { width: '100%', padding: 16, gap: 8 },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  names: { flex: 1, gap: 4 },
  badge: { alignItems: 'flex-end' },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  values: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 4
  }
})
