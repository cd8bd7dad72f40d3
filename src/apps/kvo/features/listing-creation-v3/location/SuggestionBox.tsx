import { injectViewId } from '@platform/react/injectViewId'
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@vimble/icons/BubbleMessageAnnotationExclamationMarkAlertTooltipOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { PropertySuggestion } from './PropertySuggestion'

interface SuggestionBoxProps {
  suggestions: readonly PropertySuggestion[]
  onChoose: (suggestion: PropertySuggestion) => void
  onEnterAddress: () => void
}

export function SuggestionBox({ suggestions, onChoose, onEnterAddress }: SuggestionBoxProps) {
  const { spacing, color } = useVimble()
  const row = { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x1') }
  return (
    <Surface borderWidth={1} borderColor="border/inactive/primary" style={styles.box}>
      <ScrollView style={styles.list} nestedScrollEnabled keyboardShouldPersistTaps="handled">
        {suggestions.map(suggestion => (
          <Surface.Pressable
            key={suggestion.objectId}
            {...injectViewId(`location-search-suggestion-${suggestion.objectId}`)}
            role="button"
            onPress={() => onChoose(suggestion)}
            style={row}
          >
            <Text typography="label/s">{suggestion.displayText}</Text>
            {suggestion.displayDescription ? (
              <Text typography="caption/xs" color="text/active/secondary">
                {suggestion.displayDescription}
              </Text>
            ) : null}
          </Surface.Pressable>
        ))}
      </ScrollView>
      <View style={{ borderTopWidth: 1, borderColor: color('border/inactive/primary') }}>
        <SuggestionFooter onEnterAddress={onEnterAddress} />
      </View>
    </Surface>
  )
}

function SuggestionFooter({ onEnterAddress }: Pick<SuggestionBoxProps, 'onEnterAddress'>) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  return (
    <View {...injectViewId('location-search-footer')} style={[styles.footer, { padding: spacing('x3') }]}>
      <Icon
        icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline}
        width={24}
        height={24}
        color="icon/active/primary"
      />
      <Text typography="body/xs" style={styles.message}>
        {formatMessage({ id: 'location_search.moda.address_not_found' })}
      </Text>
      <Text typography="body/xs" underline role="button" onPress={onEnterAddress} style={styles.link}>
        {formatMessage({ id: 'location_search.modal.no_results.cta' })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: 24, overflow: 'hidden' },
  list: { maxHeight: 320 },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  message: { marginStart: 8 },
  link: { marginStart: 5 }
})
