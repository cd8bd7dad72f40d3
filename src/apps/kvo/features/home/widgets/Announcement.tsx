import { DASHBOARD_CLICK_READ_MORE } from '../../../base/analytics/eventNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { openCTA } from '../../../kit/links/openCTA'
import { Text } from '../../../kit/text/Text'
import { useWidgetAnalytics } from './useWidgetAnalytics'
import { MoreRow, WidgetCard, WidgetTitle } from './Widget'
import { ctaId, type WidgetRecord } from './WidgetRecord'

export function Announcement({ id, title, cta, data }: WidgetRecord<{ title: string; desc: string }>) {
  const { formatMessage } = useLocalize()
  const send = useWidgetAnalytics()
  const readMore = () => {
    send(DASHBOARD_CLICK_READ_MORE, { Widget: 'Announcements', Title: data?.title ?? undefined })
    openCTA(cta, title)
  }
  return (
    <WidgetCard id={id}>
      <WidgetTitle icon={IconDorvelle.icons.Sms} title={title} />
      {data?.title ? <Text type={Text.types.ParaRegular1}>{data.title}</Text> : null}
      {data?.desc ? <Text type={Text.types.ParaBold1}>{data.desc}</Text> : null}
      <MoreRow id={ctaId(id)} title={formatMessage({ id: 'announcement.view.more' })} cta={cta} onPress={readMore} />
    </WidgetCard>
  )
}

export const AnnouncementEmpty = ({ id, data }: WidgetRecord<{ title: string }>) => (
  <WidgetCard id={id}>
    <WidgetTitle icon={IconDorvelle.icons.Sms} title={data?.title} />
  </WidgetCard>
)
