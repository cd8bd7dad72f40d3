import { useNavigation } from '@react-navigation/native'
import { Button } from '@vimble/packages/listing-creation/Button'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'

/** Stands in the place of a listing that cannot be read. */
export function NoActiveListing() {
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: 16 }}>
      <Button onPress={navigation.goBack}>
        <Button.Text>{formatMessage({ id: 'common.back' })}</Button.Text>
      </Button>
    </View>
  )
}
