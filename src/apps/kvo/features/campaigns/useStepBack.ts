import { useNavigation } from '@react-navigation/native'
import { useBackHandler } from '../../base/hooks/useBackHandler'

export function useStepBack() {
  const navigation = useNavigation()
  useBackHandler(() => {
    if (!navigation.isFocused()) return false
    navigation.goBack()
    return true
  })
}
