import { useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '../press/Touchable'
import { CustomHighlightedText } from '../text/CustomHighlightedText'

interface CommonAutoCompleteSearchLocationProps {
  searchText: string
  item: { displayText: string; displayType: string; displayDescription?: string }
  onPress: () => void
  /** Hides the place's description and the line below the row. */
  isOneLine?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Place or project suggested by a search, with the typed words highlighted. */
export function CommonAutoCompleteSearchLocation({
  searchText,
  item: { displayText, displayType, displayDescription },
  onPress,
  isOneLine = false,
  containerStyle
}: CommonAutoCompleteSearchLocationProps) {
  const { color, spacing } = useVimble()
  const rowSpacing = { paddingHorizontal: spacing('x4'), gap: spacing('x3') }
  const highlighted = {
    value: searchText,
    prefix: true,
    baseStyle: 'body/s',
    highlightedStyle: 'label/m',
    highlightedColor: 'text/error/primary'
  } as const
  return (
    <Touchable
      role="button"
      onPress={onPress}
      style={[
        styles.row,
        rowSpacing,
        isOneLine
          ? { paddingVertical: spacing('x4'), borderColor: color('border/active/secondary') }
          : { paddingVertical: spacing('x3'), borderColor: color('border/inactive/primary'), borderBottomWidth: 1 },
        containerStyle
      ]}
    >
      <View style={styles.texts}>
        <CustomHighlightedText
          {...highlighted}
          text={displayText}
          baseColor="text/active/primary"
          numberOfLines={isOneLine ? 1 : undefined}
        />
        {!isOneLine && displayDescription ? (
          <CustomHighlightedText {...highlighted} text={displayDescription} baseColor="text/active/secondary" />
        ) : null}
      </View>
      {displayType ? (
        <BadgeSmall type={isOneLine ? 'secondary' : 'primary'}>
          <BadgeSmall.Text>{displayType}</BadgeSmall.Text>
        </BadgeSmall>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
  texts: { flexShrink: 1 }
})
