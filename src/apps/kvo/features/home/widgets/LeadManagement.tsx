import { injectViewId } from '@platform/react/injectViewId'
import { type ComponentProps, useEffect } from 'react'
import { View } from 'react-native'
import { EntitlementProductKey } from '../../../base/constants/entitlements'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { LeadManagementCircle } from '../../../kit/icons/LeadManagementCircle'
import { canOpenLink, openCTA } from '../../../kit/links/openCTA'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { LeadCard } from '../../leads/offers'
import { MoreRow, WidgetCard, WidgetTitle } from './Widget'
import { ctaId, type WidgetRecord } from './WidgetRecord'

function LeadsTitle({ id, title, ctaTitle, cta }: Omit<WidgetRecord, 'data'>) {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  const viewAll = () => {
    appState.isViewAllLeadsOnPress = true
    openCTA(cta, '', { source: 'Dashboard' })
  }
  return (
    <WidgetTitle icon={<LeadManagementCircle />} title={title}>
      <MoreRow
        id={ctaId(id)}
        title={ctaTitle ?? formatMessage({ id: 'widget.lead.view_all' })}
        cta={cta}
        onPress={viewAll}
      />
    </WidgetTitle>
  )
}

/** The agent's latest leads. */
export function LeadManagement({
  data,
  ...record
}: WidgetRecord<{ subTitle: string; leads: ComponentProps<typeof LeadCard>['data'][] }>) {
  const { homeWidget: styles } = useTheme()
  const { entitlementEngine } = useStore()
  // Load the entitlements, because the cards only show the lead quality if the agent's package includes it.
  useEffect(
    () => void entitlementEngine.fetchEntitlementRules(EntitlementProductKey.LeadManagement),
    [entitlementEngine]
  )
  return (
    <WidgetCard id={record.id}>
      <LeadsTitle {...record} />
      <Text type={Text.types.BodyRegular2} style={styles.text}>
        {data?.subTitle}
      </Text>
      <View style={styles.leads}>
        {data?.leads?.map((lead, index) => (
          <LeadCard key={lead.id} index={index} data={lead} source="Dashboard" />
        ))}
      </View>
    </WidgetCard>
  )
}

interface LeadManagementEmptyData {
  subTitle: string
  text1: string
  text2: string
  ctaTitle: string
  cta: string
}

export function LeadManagementEmpty({ data, ...record }: WidgetRecord<LeadManagementEmptyData>) {
  const { homeWidget: themeStyles } = useTheme()
  const { subTitle, text1, text2, ctaTitle, cta } = data ?? {}
  return (
    <WidgetCard id={record.id}>
      <LeadsTitle {...record} />
      {subTitle ? (
        <Text type={Text.types.BodyRegular2} style={themeStyles.text}>
          {subTitle}
        </Text>
      ) : null}
      <View {...injectViewId('lead-empty')} style={{ marginTop: 8 }}>
        <Text type={Text.types.BodyBold1}>{text1}</Text>
        <Text style={themeStyles.text}>{text2}</Text>
        {canOpenLink(cta) && (
          <Button
            id={ctaId(record.id)}
            type={Button.types.Bordered}
            title={{ name: ctaTitle ?? '' }}
            style={themeStyles.button}
            onPress={() => openCTA(cta)}
          />
        )}
      </View>
    </WidgetCard>
  )
}
