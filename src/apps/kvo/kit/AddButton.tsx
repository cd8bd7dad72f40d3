import { IconDorvelle } from './icons/IconDorvelle'
import { Touchable, type TouchableProps } from './press/Touchable'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface AddButtonProps {
  id?: string
  title?: string
  onPress?: TouchableProps['onPress']
  /** Makes the tile as high as a video. */
  isMediaVideo?: boolean
}

/** Tile that adds an item to a list of media. */
export function AddButton({ id, title, onPress, isMediaVideo = false }: AddButtonProps) {
  const { addButton } = useTheme()
  return (
    <Touchable
      id={id}
      activeOpacity={0.7}
      role="button"
      style={[addButton.container, isMediaVideo && addButton.video]}
      onPress={onPress}
    >
      <IconDorvelle name={IconDorvelle.icons.PlusCircledOutlined} style={addButton.icon} />
      <Text id={id && `${id}-title`} type={Text.types.BodyBold1}>
        {title}
      </Text>
    </Touchable>
  )
}
