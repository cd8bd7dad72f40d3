import { injectViewId } from '@platform/react/injectViewId'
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
  const { editListingNote: styles } = useTheme()
  const part = (name: string) => id && `${id}-${name}`
  return (
    <View {...injectViewId(part('container'))} style={styles.container}>
      <View style={styles.row}>
        <IconDorvelle
          {...injectViewId(part('warning-icon'))}
          name={IconDorvelle.icons.WarningOutlined}
          style={styles.icon}
        />
        <Text id={part('title')} type={Text.types.BodyBold2} style={styles.title}>
          {title}
        </Text>
      </View>
      <Text id={part('description')} type={Text.types.BodyRegular2} style={styles.text}>
        {description}
      </Text>
    </View>
  )
}
