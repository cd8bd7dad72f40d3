import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../button/Button'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface FilterLayoutProps {
  id?: string
  title: string
  onButtonPress?: () => void
  children?: ReactNode
}

/** Filters with a button to apply them. */
export function FilterLayout({ id, title, onButtonPress, children }: FilterLayoutProps) {
  const { filterLayout: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.container}>
      <Text role="heading" type={Text.types.SubHeading} style={styles.title}>
        {title}
      </Text>
      {children}
      <Button
        id={id}
        type={Button.types.Primary}
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: 'listings.apply_filter' }) }}
        style={[styles.button, { marginBottom: bottom / 2 }]}
        onPress={onButtonPress}
      />
    </View>
  )
}
