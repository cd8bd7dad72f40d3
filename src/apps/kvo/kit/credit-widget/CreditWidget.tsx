import { injectViewId } from '@platform/react/injectViewId'
import { Fragment, useMemo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { ACoin } from '../icons/ACoin'
import { PrimeCreditIcon } from '../icons/PrimeCreditIcon'
import { Text } from '../text/Text'
import { Colors, useTheme } from '../theme'
import { type CreditInfo, createCreditWidgetConfig } from './createCreditWidgetConfig'

interface CreditWidgetProps {
  id?: string
  adCreditInfo?: CreditInfo | null
  primeCreditInfo?: CreditInfo | null
  adCreditVisible?: boolean
  primeCreditVisible?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Shows the agent's balance of ad credits and prime credits. */
export function CreditWidget({
  id = '',
  adCreditInfo = null,
  primeCreditInfo = null,
  adCreditVisible = true,
  primeCreditVisible = true,
  containerStyle
}: CreditWidgetProps) {
  const { creditWidget: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const config = useMemo(
    () => createCreditWidgetConfig(adCreditInfo, adCreditVisible, primeCreditInfo, primeCreditVisible),
    [adCreditInfo, adCreditVisible, primeCreditInfo, primeCreditVisible]
  )
  const shown = config.filter(({ show }) => show)
  if (shown.length === 0) return null

  const tag = (text: 'expiring_tag' | 'low_tag', backgroundColor: string) => (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text type={Text.types.BodyRegular3} numberOfLines={1} style={styles.tagText}>
        {formatMessage({ id: `balance_credits_info.${text}` })}
      </Text>
    </View>
  )
  return (
    <View {...injectViewId(id)} style={[styles.container, containerStyle]}>
      {shown.map(({ key, amount, expiring, low, formatter }, index) => (
        <Fragment key={key}>
          {index > 0 && <View style={styles.divider} />}
          <View accessible style={[styles.item, !expiring && !low && styles.untagged]}>
            {key === 'ad' ? <ACoin /> : <PrimeCreditIcon width={24} height={24} />}
            <Text
              type={Text.types.H1}
              numberOfLines={1}
              accessibilityLabel={`${formatMessage({ id: `balance_credits_info.${key}` })} ${formatter(amount)}`}
              style={styles.amount}
            >
              {formatter(amount)}
            </Text>
            {expiring ? tag('expiring_tag', Colors.orange) : low && tag('low_tag', Colors.cinnabar)}
          </View>
        </Fragment>
      ))}
    </View>
  )
}
