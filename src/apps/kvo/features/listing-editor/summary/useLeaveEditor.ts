import { useNavigation } from '@react-navigation/native'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { LIST } from '../../../base/constants/screenNames'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useShowListings } from '../../../kit/hooks/useShowListings'
import { useStore } from '../../../stores/StoreProvider'

/** Closes the editor without a question: its work is done. */
export function useLeaveEditor() {
  const { editListing: editor } = useStore()
  const navigation = useNavigation()
  const showListings = useShowListings()
  const { opening } = editor
  /** Whoever has left already is somewhere else, perhaps with another listing. */
  const closes = (go: () => unknown) => () => {
    if (opening.isOver) return
    opening.isGivenUp = true
    go()
  }
  return {
    toListings: closes(() => NavigationService.navigate(LIST)),
    /** Where a listing is once it is posted. */
    toActiveListings: closes(() => showListings(ListingStatusCodes.Active)),
    /** To where the agent came from. */
    back: closes(() => {
      const stack = navigation.getParent()
      if (stack?.canGoBack()) stack.goBack()
      else NavigationService.navigate(LIST)
    })
  }
}
