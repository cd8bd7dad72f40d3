import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BackButton } from '../../../kit/header/BackButton'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'

interface FaqHeaderProps {
  id: string
  onPress: () => void
}

export function FaqHeader({ id, onPress }: FaqHeaderProps) {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.bar}>
      <BackButton id={`${id}-close-button`} icon={IconDorvelle.icons.Close} onPress={onPress} />
      <Text {...injectViewId(`${id}-title`)} role="heading" typography="label/l">
        {formatMessage({ id: 'promote_listing.faq.title' })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 4 }
})
