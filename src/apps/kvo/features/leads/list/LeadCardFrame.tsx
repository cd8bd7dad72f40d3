import { injectViewId } from '@platform/react/injectViewId'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { Icon, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeDot, BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { EntitlementProductKey, LdmFeatureKey } from '../../../base/constants/entitlements'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { Call } from '../../../kit/icons/Call'
import { Touchable } from '../../../kit/press/Touchable'
import { getLeadTitle } from '../model/getLeadTitle'
import { leadEnquirer, leadTags } from './cardTexts'
import { useLeadQualityStyles } from './useLeadQualityStyles'

interface LeadCardFrameProps {
  /** Prefix of the card's test IDs. */
  id?: string
  lead: LeadRecord
  index?: number
  body: string
  /** When the enquirer got in touch. Shown next to their name. */
  time?: string
  caption?: string
  onPress: (lead: LeadRecord) => void
  /** Called when the agent presses the button that opens the contact options. */
  onContact: (lead: LeadRecord) => void
}

/** Common layout of all lead cards. */
export const LeadCardFrame = observer(
  ({ id = 'lead-card', lead, index = 0, body, time, caption, onPress, onContact }: LeadCardFrameProps) => {
    const { spacing } = useVimble()
    const { formatMessage } = useLocalize()
    const features = useEntitlement().getEnabledEntitlements(EntitlementProductKey.LeadManagement)
    const tags = leadTags(lead, features)
    const enquirer = features.includes(LdmFeatureKey.LeadEnquirerType) ? leadEnquirer(lead) : undefined
    const name = getLeadTitle(lead) ?? formatMessage({ id: 'leads.unnamed' })
    const { isRead, isContacted } = lead
    const hasTags = tags.length > 0 || enquirer || isContacted
    return (
      <View style={styles.card}>
        <Touchable
          id={`${id}-${index}`}
          style={[styles.lead, { padding: spacing('x4'), paddingRight: 0, gap: spacing('x1') }]}
          onPress={() => onPress(lead)}
        >
          <View style={styles.row}>
            {!isRead && (
              <BadgeDot {...injectViewId('lead-card-unread')} aria-label={formatMessage({ id: 'leads.unread' })} />
            )}
            <Text typography={isRead ? 'body/s' : 'label/m'} numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {time ? (
              <Text typography="caption/xs" color="text/active/secondary">
                {time}
              </Text>
            ) : null}
          </View>
          <Text typography="body/xs" numberOfLines={2}>
            {body}
          </Text>
          {caption ? (
            <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
              {caption}
            </Text>
          ) : null}
          {hasTags && (
            <View style={[styles.row, styles.tags]}>
              {tags.map(tag => (
                <Tag key={tag} text={tag} />
              ))}
              {enquirer && !tags.includes(enquirer) ? (
                <Text typography="caption/xs" color="text/active/secondary">
                  {enquirer}
                </Text>
              ) : null}
              {isContacted && (
                <BadgeSmall {...injectViewId('lead-card-contacted')} color="lightGreen">
                  <BadgeSmall.Text>{formatMessage({ id: 'leads.contacted' })}</BadgeSmall.Text>
                </BadgeSmall>
              )}
            </View>
          )}
        </Touchable>
        <Touchable
          id={`${id}-contact-${index}`}
          accessibilityLabel={formatMessage({ id: 'leads.contact_name' }, { name })}
          style={[styles.contact, { paddingHorizontal: spacing('x4') }]}
          onPress={() => onContact(lead)}
        >
          <Icon icon={Call} color="icon/active/primary" width={24} height={24} />
        </Touchable>
      </View>
    )
  }
)

function Tag({ text }: { text: string }) {
  const qualityStyles = useLeadQualityStyles(text)
  return (
    <BadgeSmall backgroundColor={qualityStyles.background}>
      <BadgeSmall.Text color={qualityStyles.text}>{text}</BadgeSmall.Text>
    </BadgeSmall>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  lead: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  tags: { flexWrap: 'wrap', marginTop: 4 },
  contact: { justifyContent: 'center' }
})
