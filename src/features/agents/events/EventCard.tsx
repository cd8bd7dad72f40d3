import type { Glyph } from '@vimble/icon/Glyph'
import { useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'
import { BaseCard, type BaseCardProps } from '../parts/BaseCard'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

interface Fact {
  icon: Glyph
  label: string
}

export interface EventCardProps extends Omit<BaseCardProps, 'children'> {
  title: string
  description: string
  format?: string
  /** The address, or the domain of an online event's link. */
  address?: Fact
  eventType?: Fact
}

export function EventCard({ title, description, format, address, eventType, ...rest }: EventCardProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const fact = (testID: string, { icon, label }: Fact) => (
    <View testID={testID}>
      <BaseCard.IconWithText icon={icon} text={label} numberOfLines={2} style={{ gap: spacing('x2') }} />
    </View>
  )
  return (
    <BaseCard imageAlt={t('event_image', { title })} style={styles.card} {...rest}>
      <BaseCard.Body>
        {format && (
          <BaseCard.Badge
            type="primary"
            color="lightNeutral"
            testID="event-format"
            style={{ marginBottom: spacing('x3') }}
          >
            {format}
          </BaseCard.Badge>
        )}
        <BaseCard.Title testID="event-title">{title}</BaseCard.Title>
        <BaseCard.Description testID="event-description" numberOfLines={2} style={{ marginBottom: spacing('x1') }}>
          {description}
        </BaseCard.Description>
        {address && fact('event-address', address)}
        {eventType && fact('event-type', eventType)}
      </BaseCard.Body>
    </BaseCard>
  )
}

const styles = StyleSheet.create({ card: { flex: 1 } })
