import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomHighlightedText } from '../../../kit/text/CustomHighlightedText'
import { HighlightedText } from '../../../kit/text/HighlightedText'
import type { EnquirerSuggestion } from '../stores/suggestions'
import type { SuggestionProps } from './ListingSuggestionItem'
import { createRegexEmail, createRegexPattern } from './patterns'
import { SuggestionRow } from './SuggestionRow'

const textProps = {
  baseColor: 'text/neutral/primary',
  highlightedColor: 'text/active/primary',
  numberOfLines: 1
} as const

export const EnquirerSuggestionItem = memo(
  ({ item, index, value = '', onPress }: SuggestionProps<EnquirerSuggestion>) => {
    if (!item) return null
    const { consumerName, consumerEmail, consumerMobile, consumerUmstid, consumerMobileHash } = item
    // The list is filtered by account or phone number. Without either, it would show all leads.
    const canBeSelected = Boolean(consumerUmstid || consumerMobileHash)
    const contact = { ...textProps, value, baseStyle: 'body/xs', highlightedStyle: 'label/s' } as const
    return (
      <SuggestionRow index={index} onPress={canBeSelected ? () => onPress(item) : undefined}>
        <View {...injectViewId('title')}>
          <CustomHighlightedText
            {...textProps}
            prefix
            value={value}
            text={consumerName || consumerEmail || 'Name Not Available'}
            baseStyle="body/s"
            highlightedStyle="label/m"
          />
        </View>
        <View {...injectViewId('body')} style={styles.contact}>
          <View style={styles.phone}>
            {consumerMobile ? (
              <HighlightedText
                {...contact}
                regex={createRegexPattern(value.replace(/\s/g, ''))}
                text={consumerMobile}
              />
            ) : (
              <Text typography="body/xs">N/A</Text>
            )}
            {consumerEmail ? <Text typography="body/xs"> • </Text> : null}
          </View>
          <View style={styles.email}>
            <HighlightedText {...contact} regex={createRegexEmail(value)} text={consumerEmail ?? ''} />
          </View>
        </View>
      </SuggestionRow>
    )
  }
)

const styles = StyleSheet.create({
  contact: { flexDirection: 'row' },
  // Never truncate the phone number.
  phone: { flexDirection: 'row', flexShrink: 0 },
  email: { flexShrink: 1 }
})
