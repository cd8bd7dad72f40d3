import { StyleSheet } from 'react-native'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface TextLinkProps {
  id: string
  title: string
  onPress: () => void
}

export function TextLink({ id, title, onPress }: TextLinkProps) {
  const { colors } = useTheme()
  return (
    <Touchable id={id} style={styles.link} onPress={onPress}>
      <Text id={`${id}-title`} type={Text.types.BodyBold2} style={{ color: colors.link }}>
        {title}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' } })
