import { useNavigation } from '@react-navigation/native'
import { LIST } from '../../../base/constants/screenNames'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useStore } from '../../../stores/StoreProvider'

/** Closes the editor without a question: its work is done. */
export function useLeaveEditor() {
  const { editListing: editor } = useStore()
  const navigation = useNavigation()
  const giveUp = () => {
    editor.opening.isGivenUp = true
  }
  return {
    toListings() {
      giveUp()
      NavigationService.navigate(LIST)
    },
    /** To where the agent came from. */
    back() {
      giveUp()
      const stack = navigation.getParent()
      if (stack?.canGoBack()) stack.goBack()
      else NavigationService.navigate(LIST)
    }
  }
}
