import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Touchable } from './press/Touchable'
import { typedPattern } from './text/passages'
import { Text } from './text/Text'
import { useTheme } from './theme'

/** Place suggested by the search. */
export interface SuggestionItem {
  displayText: string
  /** Kind of place, such as a street or a district. */
  displayType: string
  displayDescription?: string
}

interface SuggestionProps {
  /** Text typed by the agent. */
  value: string
  item: SuggestionItem
  onPress: () => void
  isLastItem?: boolean
  showDistrictInfo?: boolean
}

export const SUGGESTION_ITEM_MIN_HEIGHT = 48

/** Search suggestion with the typed text highlighted. */
export function Suggestion({ value, item, onPress, isLastItem = false, showDistrictInfo = true }: SuggestionProps) {
  const { searchSuggestions: suggestionStyles } = useTheme()
  const parsedTextProps = { parse: [{ pattern: typedPattern(value), style: suggestionStyles.hightlightedText }] }
  const line = (text: string, style: StyleProp<TextStyle>) => (
    <Text type={Text.types.BodyRegular3} style={style} numberOfLines={1} isParsedText parsedTextProps={parsedTextProps}>
      {text}
    </Text>
  )
  return (
    <>
      <Touchable style={[suggestionStyles.rowContainer, styles.row]} onPress={onPress}>
        <View style={suggestionStyles.rowTitleContainer}>
          {line(item.displayText, suggestionStyles.typeText)}
          <Text type={Text.types.CaptionTinyBold2}>{item.displayType}</Text>
        </View>
        {showDistrictInfo && item.displayDescription
          ? line(item.displayDescription, suggestionStyles.descriptionText)
          : null}
      </Touchable>
      {!isLastItem && <View style={suggestionStyles.separatorContainer} />}
    </>
  )
}

const styles = StyleSheet.create({ row: { height: 'auto', minHeight: SUGGESTION_ITEM_MIN_HEIGHT } })
