import { injectViewId } from '@platform/react/injectViewId'
import { isValidElement, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { PrimeCreditInfo } from '../parts/PrimeCreditInfo'

interface DurationInfoRowProps {
  testId?: string
  icon: GlyphName | (() => ReactNode)
  title: string
  subTitle?: ReactNode
  /** Text to show if there is no price. */
  description?: string
  withBottomBorder?: boolean
  isInsufficient?: boolean
  /** Price before the discount. */
  strikethroughCredit?: number
  credits?: number | null
}

/** Row with one detail of a booking, such as its price. */
export function DurationInfoRow({
  testId,
  icon,
  title,
  subTitle,
  description,
  withBottomBorder = true,
  isInsufficient = false,
  strikethroughCredit,
  credits
}: DurationInfoRowProps) {
  const { colors, featuredAgnetDurationRow: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const insufficient = isInsufficient && { color: colors.error }
  return (
    <View
      {...injectViewId(testId)}
      style={[
        styles.row,
        withBottomBorder && { borderBottomWidth: 1, borderBottomColor: colors.border },
        !!subTitle && styles.tall
      ]}
    >
      <View style={styles.texts}>
        <View style={styles.title}>
          {typeof icon === 'function' ? icon() : <IconDorvelle name={icon} style={[themeStyles.icon, styles.icon]} />}
          <Text id="duration-title" style={themeStyles.title}>
            {title}
          </Text>
        </View>
        {isValidElement(subTitle)
          ? subTitle
          : subTitle && (
              <Text id="subtitle" type={Text.types.Caption} style={insufficient}>
                {subTitle}
              </Text>
            )}
      </View>
      {credits ? (
        <View {...injectViewId('credit-row')} style={styles.price}>
          <PrimeCreditInfo credits={credits} />
          {strikethroughCredit ? (
            <Text id="full-prime-credits" type={Text.types.Caption} style={styles.struckPrice}>
              {formatMessage(
                { id: localeSingularOrMultiple('featured_agent.prime_credits', strikethroughCredit) },
                { amount: numberWithCommas(strikethroughCredit) }
              )}
            </Text>
          ) : null}
        </View>
      ) : (
        <Text id="description" type={Text.types.BodyBold1} style={insufficient}>
          {description}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 48,
    paddingVertical: 4
  },
  tall: { minHeight: 64 },
  texts: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  icon: { fontSize: 20, marginRight: 8 },
  price: { alignItems: 'flex-end' },
  struckPrice: { textDecorationLine: 'line-through' }
})
