import { useVimble } from '@vimble/packages/agent-profile'
import type { ComponentProps } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { AwardItem } from '../../career/AwardItem'

interface AwardsListProps {
  awards: readonly Pick<ComponentProps<typeof AwardItem>, 'title' | 'date' | 'description' | 'issuedBy'>[]
  withSeparator?: boolean
  style?: StyleProp<ViewStyle>
}

export function AwardsList({ awards, withSeparator, style }: AwardsListProps) {
  const { spacing } = useVimble()
  return (
    <View testID="awards-list" style={[{ width: '100%', gap: spacing('x4') }, style]}>
      {awards.map(({ title, date, description, issuedBy }, index) => (
        <AwardItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the same award may be won twice
          key={`${title}-${index}`}
          title={title}
          date={date}
          description={description}
          issuedBy={issuedBy}
          withSeparator={withSeparator}
        />
      ))}
    </View>
  )
}
