import { injectViewId } from '@platform/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

/** What to bear in mind with a building that only the agent knows. */
export function Note({ id }: { id?: string }) {
  const { formatMessage } = useLocalize()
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
          {formatMessage({ id: 'edit_listings.note_title' })}
        </Text>
      </View>
      <Text id={part('description')} type={Text.types.BodyRegular2} style={look.text}>
        {formatMessage({ id: 'edit_listings.note_description' })}
      </Text>
    </View>
  )
}
