import { injectViewId } from '@platform/react/injectViewId'
import { Icon, Text } from '@vimble/packages/kelvaro'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { numberWithCommas } from '../../../../base/formats/numbers'
import { type GlyphName, IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { PrimeCreditIcon } from '../../../../kit/icons/PrimeCreditIcon'
import { useTheme } from '../../../../kit/theme'

export interface DetailItemProps {
  title: string
  value?: string
  /** The price before the discount, in credits. */
  strikedValue?: number
  expectedCredit?: number
  subvalue?: string
  icon?: GlyphName | ComponentProps<typeof Icon>['icon']
  showBottomLine?: boolean
  /** Shows the icon for prime credits instead of `icon`. */
  isPrime?: boolean
  automationId?: string
}

/** Row with a detail of an ad product or a slot, such as its price. */
export function DetailItem({
  title,
  value,
  strikedValue,
  expectedCredit,
  subvalue,
  icon,
  showBottomLine = false,
  isPrime = false,
  automationId
}: DetailItemProps) {
  const { detailItem: styles } = useTheme()
  const isDiscounted = !!strikedValue && !!expectedCredit && strikedValue > expectedCredit
  const renderIcon = () => {
    if (!icon) return null
    if (isPrime) return <PrimeCreditIcon width={16} height={16} />
    if (typeof icon === 'string') return <IconDorvelle name={icon} style={styles.icon} />
    return <Icon icon={icon} width={16} height={16} color="icon/active/secondary" />
  }
  return (
    <View {...injectViewId(automationId)} style={[styles.container, showBottomLine && styles.bottomLine]}>
      {renderIcon()}
      <Text typography="body/s" color="text/active/secondary" style={styles.title}>
        {title}
      </Text>
      <View style={styles.values}>
        <View style={styles.row}>
          {isDiscounted && (
            <Text typography="body/s" color="text/active/secondary" style={styles.striked}>
              {numberWithCommas(strikedValue)}
            </Text>
          )}
          {value ? <Text typography="label/s">{value}</Text> : null}
        </View>
        {subvalue ? (
          <Text typography="body/xs" color="text/active/secondary">
            {subvalue}
          </Text>
        ) : null}
      </View>
    </View>
  )
}
