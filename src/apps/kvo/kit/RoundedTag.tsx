import { Touchable, type TouchableProps } from './press/Touchable'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface RoundedTagProps {
  title?: string
  onPress?: TouchableProps['onPress']
}

export function RoundedTag({ title, onPress }: RoundedTagProps) {
  const { roundedTag } = useTheme()
  return (
    <Touchable style={roundedTag.container} disabled={!onPress} onPress={onPress}>
      <Text type={Text.types.BodyRegular3}>{title}</Text>
    </Touchable>
  )
}
