import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'

export const UnorderedList = ({ items }: { items?: readonly string[] }) =>
  items?.length ? (
    <View>
      {items.map(item => (
        <Text key={item} typography="body/s">{`• ${item}`}</Text>
      ))}
    </View>
  ) : null
