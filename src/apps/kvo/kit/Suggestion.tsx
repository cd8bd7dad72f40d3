import { StyleSheet, View } from 'react-native'
import { Touchable } from './press/Touchable'
import { typedPattern } from './text/passages'
import { Text } from './text/Text'
import { useTheme } from './theme'

/** A place that the search offers. */
export interface SuggestionItem {
  displayText: string
  /** Its kind, such as a street or a district. */
  displayType: string
  displayDescription?: string
}

interface SuggestionProps {
  /** What the agent has typed. */
  value: string
  item: SuggestionItem
  onPress: () => void
  isLastItem?: boolean
  showDistrictInfo?: boolean
}

export const SUGGESTION_ITEM_MIN_HEIGHT = 48

/** One place of a search, in which the typed text stands out. */
export function Suggestion({ value, item, onPress, isLastItem = false, showDistrictInfo = true }: SuggestionProps) {
  const { searchSuggestions: look } = useTheme()
  const typed = { parse: [{ pattern: typedPattern(value), style: look.hightlightedText }] }
  return (
    <>
      <Touchable style={[look.rowContainer, styles.row]} onPress={onPress}>
        <View style={look.rowTitleContainer}>
          <Text
            type={Text.types.BodyRegular3}
            style={look.typeText}
            numberOfLines={1}
            isParsedText
            parsedTextProps={typed}
          >
            {item.displayText}
          </Text>
          <Text type={Text.types.CaptionTinyBold2}>{item.displayType}</Text>
        </View>
        {showDistrictInfo && item.displayDescription ? (
          <Text
            type={Text.types.BodyRegular3}
            style={look.descriptionText}
            numberOfLines={1}
            isParsedText
            parsedTextProps={typed}
          >
            {item.displayDescription}
          </Text>
        ) : null}
      </Touchable>
      {!isLastItem && <View style={look.separatorContainer} />}
    </>
  )
}

const styles = StyleSheet.create({ row: { height: 'auto', minHeight: SUGGESTION_ITEM_MIN_HEIGHT } })
