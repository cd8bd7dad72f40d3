import type { ProjectHint } from '@service/project/ProjectApi'
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@vimble/icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { Icon, Text, type useVimble } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '../../../texts/useTexts'

interface LocationSuggestionSectionProps {
  suggestions: readonly ProjectHint[]
  onPress: (suggestion: ProjectHint) => void
  spacing: ReturnType<typeof useVimble>['spacing']
}

/** Asks the agent whether they mean one of these places. */
export function LocationSuggestionSection({ suggestions, onPress, spacing }: LocationSuggestionSectionProps) {
  const t = useTexts()
  return suggestions.map(suggestion => (
    <View
      key={suggestion.id}
      style={[styles.row, { gap: spacing('x2'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2') }]}
    >
      <Icon icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline} width={20} height={20} />
      <Text typography="body/s" numberOfLines={1} style={styles.text}>
        {t('do_you_mean')}{' '}
        <Text typography="body/s" underline role="link" onPress={() => onPress(suggestion)}>
          {[suggestion.displayText?.en, suggestion.displayDescription?.en].filter(Boolean).join(', ')}
        </Text>
      </Text>
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 }
})
