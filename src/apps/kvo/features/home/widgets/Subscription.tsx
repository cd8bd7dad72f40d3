import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { canOpenLink, openCTA } from '../../../kit/links/openCTA'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { WidgetCard, WidgetTitle } from './Widget'
import { ctaId, type WidgetRecord } from './WidgetRecord'

export const Types = { Error: 'ERROR' } as const

interface SubscriptionItem {
  id?: string
  name?: string | null
  end?: string | null
  type?: string | null
}

/** A subscription that the agent has paid for, and its end date. */
export function ItemSub({ name, end, type }: SubscriptionItem) {
  const { homeWidget: styles, colors } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const hasProblem = type === Types.Error
  return (
    <View style={styles.entry}>
      {hasProblem && (
        <IconDorvelle
          name={IconDorvelle.icons.WarningOutlined}
          accessibilityLabel={formatMessage({ id: 'home.subscription_problem' })}
          style={{ fontSize: 20, color: colors.error }}
        />
      )}
      <Text style={styles.entryText}>{name}</Text>
      {end ? (
        <Text type={Text.types.BodyRegular2} style={hasProblem ? { color: colors.error } : styles.text}>
          {formatMessage({ id: 'home.until' }, { date: formatISODateForCurrentLocale(end, 'DD MMM YYYY', locale) })}
        </Text>
      ) : null}
    </View>
  )
}

export const Subscription = ({ id, title, data }: WidgetRecord<Record<string, SubscriptionItem>>) => (
  <WidgetCard id={id}>
    <WidgetTitle icon={IconDorvelle.icons.Bank} title={title} />
    {Object.entries(data ?? {}).map(([key, item]) => item && <ItemSub key={key} {...item} id={id} />)}
  </WidgetCard>
)

interface SubscriptionEmptyData {
  title: string
  subTitle: string
  ctaTitle: string
  cta: string
}

export function SubscriptionEmpty({ id, data }: WidgetRecord<SubscriptionEmptyData>) {
  const { homeWidget: themeStyles } = useTheme()
  const { title, subTitle, ctaTitle, cta } = data ?? {}
  return (
    <WidgetCard id={id}>
      <WidgetTitle icon={IconDorvelle.icons.Bank} title={title} />
      <Text style={themeStyles.text}>{subTitle ?? ''}</Text>
      {canOpenLink(cta) && (
        <Button
          id={ctaId(id)}
          type={Button.types.Bordered}
          title={{ name: ctaTitle ?? '' }}
          style={themeStyles.button}
          onPress={() => openCTA(cta, title ?? undefined)}
        />
      )}
    </WidgetCard>
  )
}
