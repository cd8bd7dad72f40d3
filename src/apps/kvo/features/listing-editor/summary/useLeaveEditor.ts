import { StackActions, useNavigation } from '@react-navigation/native'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { LIST } from '../../../base/constants/screenNames'
import { NavigationService } from '../../../base/navigation/NavigationService'
import { useShowListings } from '../../../kit/hooks/useShowListings'
import { useStore } from '../../../stores/StoreProvider'

/** Returns functions that close the editor without asking for confirmation. Use them after a successful action. */
export function useLeaveEditor() {
  const { editListing: editor } = useStore()
  const navigation = useNavigation()
  const showListings = useShowListings()
  const { session } = editor
  const stack = navigation.getParent()
  /**
   * Returns a function that closes the editor by calling `go`, which opens another screen. Does nothing if the agent
   * has already left the editor, or has opened another listing.
   */
  const closing = (go: () => unknown) => () => {
    if (session.isClosed) return
    session.canDiscardChanges = true
    // If a link has opened a page above the editor, close only the editor.
    if (stack?.isFocused() === false) stack.dispatch({ ...StackActions.pop(), target: stack.getState().key })
    else go()
  }
  return {
    toListings: closing(() => NavigationService.navigate(LIST)),
    /** Shows the live listings, which include one that was just posted. */
    toActiveListings: closing(() => showListings(ListingStatusCodes.Active)),
    /** Returns to the screen from which the agent came. */
    back: closing(() => {
      if (stack?.canGoBack()) stack.goBack()
      else NavigationService.navigate(LIST)
    })
  }
}
