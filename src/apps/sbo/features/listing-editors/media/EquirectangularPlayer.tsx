import { useNavigation } from '@react-navigation/native'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'

export function EquirectangularPlayer() {
  const navigation = useNavigation()
  return (
    <RootView enforcedBottomInset>
      <Header navigation={navigation} />
    </RootView>
  )
}
