import { StyleSheet } from 'react-native'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

const colours = [
  [Colors.subscriptionTagFirst, 'torvane', 'quillet'],
  [Colors.subscriptionTagSecond, 'brenmor', 'salvic'],
  [Colors.subscriptionTagThird, 'tembrel', 'davrish'],
  [Colors.subscriptionTagFourth, 'ornavel']
]

/** Returns the tag colour of a package, based on the product family in its name. */
export function getSubscriptionTagColor(name?: string | null): string {
  const [color = Colors.subscriptionTagFirst] =
    colours.find(([, ...families]) => families.some(family => name?.toLowerCase().includes(family))) ?? []
  return color
}

export function PackageTag({ name }: { name?: string | null }) {
  if (!name) return null
  const color = getSubscriptionTagColor(name)
  return <Text style={[styles.tag, { borderColor: color, backgroundColor: color }]}>{name}</Text>
}

const styles = StyleSheet.create({
  tag: {
    ...Fonts.weight500_14,
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white
  }
})
