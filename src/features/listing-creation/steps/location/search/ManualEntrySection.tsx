import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@vimble/icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { ChevronTopSmallOutline } from '@vimble/icons/ChevronTopSmallOutline'
import { Icon, Text, type useVimble } from '@vimble/packages/listing-creation'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

interface ManualEntrySectionProps {
  onEnterManually: () => void
  spacing: ReturnType<typeof useVimble>['spacing']
  /** Whether the explanation of manual entry is visible. */
  isExpanded: boolean
  onToggle: () => void
}

/** Lets the agent enter an address that the search doesn't find. */
export function ManualEntrySection({ onEnterManually, spacing, isExpanded, onToggle }: ManualEntrySectionProps) {
  const t = useTexts()
  return (
    <View style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x2') }}>
      <Pressable
        testID="test-location-search-manual-entry-toggle"
        role="button"
        aria-expanded={isExpanded}
        onPress={onToggle}
        style={({ pressed }) => [styles.row, { gap: spacing('x2') }, pressed && styles.pressed]}
      >
        <Icon icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline} width={20} height={20} />
        <Text typography="body/s" color="text/active/primary" style={styles.text}>
          {t('location_search_cant_find_address')}{' '}
          <Text
            typography="body/s"
            underline
            role="link"
            testID="test-location-search-manual-entry-link"
            onPress={onEnterManually}
          >
            {t('location_search_enter_manually')}
          </Text>
        </Text>
        <Icon icon={isExpanded ? ChevronDownSmallOutline : ChevronTopSmallOutline} width={20} height={20} />
      </Pressable>
      {isExpanded && <Text typography="body/xs">{t('location_search_manual_entry_description')}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.7 },
  text: { flex: 1 }
})
