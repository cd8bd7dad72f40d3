import type { ProjectHint } from '@service/project/ProjectApi'
import { Text, type useVimble } from '@vimble/packages/listing-creation'
import { BadgeSmall } from '@vimble/packages/listing-creation/Badge'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { Pressable, StyleSheet, View } from 'react-native'
import { matchesIn } from './matchesIn'

interface ProjectResultItemProps {
  item: ProjectHint
  searchText: string
  locale: string
  disabled?: boolean
  onPress: (item: ProjectHint) => void
  spacing: ReturnType<typeof useVimble>['spacing']
}

interface HighlightedProps {
  text: string
  query: string
  color: ColorToken
}

/** Highlights the search text. */
const Highlighted = ({ text, query, color }: HighlightedProps) => (
  <Text typography="body/s" color={color}>
    {matchesIn(text, query).map((part, index) =>
      part.isMatch ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have no other key
        <Text key={index} typography="label/m" color="text/focus/primary">
          {part.text}
        </Text>
      ) : (
        part.text
      )
    )}
  </Text>
)

export function ProjectResultItem({ item, searchText, locale, disabled, onPress, spacing }: ProjectResultItemProps) {
  const inLocale = (texts: ProjectHint['displayDescription']) => (locale === 'th' && texts?.th) || texts?.en || ''
  const description = inLocale(item.displayDescription)
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => onPress(item)}
      testID={`test-location-search-result-${item.id}`}
      style={({ pressed }) => [
        { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3'), gap: spacing('x1') },
        (pressed || disabled) && styles.pressed
      ]}
    >
      <View style={[styles.name, { gap: spacing('x2') }]}>
        <Highlighted text={inLocale(item.displayText)} query={searchText} color="text/focus/primary" />
        <BadgeSmall type="secondary" color="neutral">
          <BadgeSmall.Text>{item.displayType}</BadgeSmall.Text>
        </BadgeSmall>
      </View>
      {description !== '' && <Highlighted text={description} query={searchText} color="text/active/primary" />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  pressed: { opacity: 0.6 }
})
