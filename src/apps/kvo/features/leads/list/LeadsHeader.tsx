import { useNavigation } from '@react-navigation/native'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EntitlementProductKey, LdmFeatureKey } from '../../../base/constants/entitlements'
import { FilterCategory, INITIAL_FILTER_DATA, LeadStatusFilter } from '../../../base/constants/leads'
import { LEADS_DOWNLOAD, LEADS_MANAGE_LABELS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { Download } from '../../../kit/icons/Download'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { useStore } from '../../../stores/StoreProvider'
import { openHelp } from '../openHelp'
import { type LeadsOption, LeadsOptionsModal } from './LeadsOptionsModal'

export const HEADER_HEIGHT = 88

/** Header of the Leads tab with the number of unread leads, and a menu. */
export const LeadsHeader = observer(() => {
  const { unreadLeadCount, clearSearch, setFilters } = useStore().leads
  const { spacing, color } = useVimble()
  const { formatMessage, locale } = useLocalize()
  const [isMenuOpen, setMenuOpen] = useState(false)
  const options = useOptions(() => setMenuOpen(false))

  const message = unreadLeadCount
    ? formatMessage(
        { id: localeSingularOrMultiple('leads.header.unread', unreadLeadCount) },
        { count: unreadLeadCount }
      )
    : formatMessage({ id: 'leads.header.help' })
  const handleMessagePress = () => {
    if (!unreadLeadCount) return openHelp(locale)
    // Clear the search and the other filters, because the number in the header includes all unread leads.
    clearSearch()
    void setFilters({ ...INITIAL_FILTER_DATA, [FilterCategory.Status]: [LeadStatusFilter.Unread] })
  }
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      style={[styles.header, { paddingLeft: spacing('x4'), paddingRight: spacing('x2') }]}
    >
      <View style={styles.titles}>
        <Text role="heading" typography="title/s" numberOfLines={1}>
          {formatMessage({ id: 'leads.tab' })}
        </Text>
        <Touchable id="leads-header-message" hitSlop={8} style={styles.message} onPress={handleMessagePress}>
          <Text typography="body/xs" color="text/active/primary" underline numberOfLines={1}>
            {message}
          </Text>
        </Touchable>
      </View>
      <Touchable
        id="leads-options"
        accessibilityLabel={formatMessage({ id: 'lead.menu' })}
        style={styles.icon}
        onPress={() => setMenuOpen(true)}
      >
        <IconDorvelle
          name={IconDorvelle.icons.DotsMore}
          style={{ fontSize: 24, color: color('icon/active/primary') }}
        />
      </Touchable>
      <LeadsOptionsModal isVisible={isMenuOpen} onClose={() => setMenuOpen(false)} options={options} />
    </Surface>
  )
})

function useOptions(close: () => void): LeadsOption[] {
  const { leads } = useStore()
  const { hasEntitlement } = useEntitlement()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const after = (action: () => void) => () => {
    close()
    action()
  }
  const options: LeadsOption[] = []
  if (leads.isLDMDownloadEnabled) {
    options.push({
      id: 'leads-option-download',
      title: formatMessage({ id: 'lead.download.title' }),
      icon: <Download />,
      onPress: after(() => navigation.navigate(LEADS_DOWNLOAD))
    })
  }
  const { LeadManagement } = EntitlementProductKey
  if (hasEntitlement(LeadManagement, LdmFeatureKey.Label)) {
    options.push({
      id: 'leads-option-labels',
      title: formatMessage({ id: 'lead.menu.labels' }),
      onPress: after(() => navigation.navigate(LEADS_MANAGE_LABELS))
    })
  }
  options.push({
    id: 'leads-option-help',
    title: formatMessage({ id: 'leads.header.help' }),
    onPress: after(() => openHelp(locale))
  })
  return options
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1, gap: 4 },
  message: { alignSelf: 'flex-start' },
  icon: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
})
