import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

interface BuildingSuggestionErrorProps {
  searchText: string
  onPress: () => void
}

/** Shown if a building isn't found. Lets the agent ask Sembrio to add it. */
export const BuildingSuggestionError = ({ searchText, onPress }: BuildingSuggestionErrorProps) =>
  searchText ? (
    <View style={styles.column}>
      <Text style={styles.text}>{translate('building_suggestion_error')}</Text>
      <Button.Contained title={translate('add_building_name')} onPress={onPress} />
    </View>
  ) : null

const styles = StyleSheet.create({
  column: { gap: 16, padding: 16 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text }
})
