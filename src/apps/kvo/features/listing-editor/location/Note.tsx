import { injectViewId } from '@platform/injectViewId'
import { View } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface NoteProps {
  id?: string
  title: string
  description: string
}

/** Warning about the chosen building. */
export function Note({ id, title, description }: NoteProps) {
  const { editListingNote: look } = useTheme()
  const part = (name: string) => id && `${id}-${name}`
  return (
    <View {...injectViewId(part('container'))} style={look.container}>
      <View style={look.row}>
        <IconDorvelle
          {...injectViewId(part('warning-icon'))}
          name={IconDorvelle.icons.WarningOutlined}
          style={look.icon}
        />
        <Text id={part('title')} type={Text.types.BodyBold2} style={look.title}>
          {title}
        </Text>
      </View>
      <Text id={part('description')} type={Text.types.BodyRegular2} style={look.text}>
        {description}
      </Text>
    </View>
  )
}
