import { StyleSheet, type TextProps, View } from 'react-native'
import { Colors } from './styles/Colors'
import { Fonts } from './styles/Fonts'
import { Text } from './text/Text'

interface TabBarBadgeProps {
  badgeNumber?: number
  /** Test ID and accessibility props of the badge's text. */
  testIdObj?: Pick<TextProps, 'testID' | 'accessibilityLabel' | 'accessible'>
}

/** Badge with the number of new items on a tab's icon. */
export const TabBarBadge = ({ badgeNumber, testIdObj }: TabBarBadgeProps) =>
  badgeNumber ? (
    <View style={styles.pill}>
      <Text {...testIdObj} style={styles.text}>
        {badgeNumber > 99 ? '99+' : badgeNumber}
      </Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -4,
    left: '50%',
    marginLeft: 4,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.white,
    backgroundColor: Colors.secondaryLightGreen
  },
  text: { ...Fonts.weight500_10, color: Colors.white }
})
