import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { type SearchPreferences, SearchResultTabKey } from '../../../stores/leads/searchPreferences'

const Note = ({ children }: PropsWithChildren) => <Text style={styles.text}>{children}</Text>

/** Explains what the agent can search for. */
export const Message = ({ tabKey }: Pick<SearchPreferences, 'tabKey'>) => (
  <View style={styles.column}>
    <Note>
      {translate(
        tabKey === SearchResultTabKey.Listing
          ? 'lead_management_enhanced_property_search_listing'
          : 'lead_management_enhanced_property_search_enquirer'
      )}
    </Note>
  </View>
)

export const NoResults = () => (
  <View role="status" style={styles.column}>
    <Text style={styles.title}>{translate('lead_management_search_no_found_title')}</Text>
    <Note>{translate('lead_management_search_no_found_description')}</Note>
  </View>
)

/** Message at the end of the search results. */
export const FooterMessage = () => (
  <View style={styles.column}>
    <Note>{translate('lead_management_search_write_more')}</Note>
  </View>
)

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, padding: 24 },
  title: { ...Fonts.weight500_18, textAlign: 'center', color: Colors.text },
  text: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text02 }
})
