import { addStores } from '../../stores/AppStore'
import { EditListingContainer } from './model/EditListingContainer'

declare module '../../stores/Stores' {
  interface Stores {
    /** There once the editor's screens have been fetched. */
    editListing: EditListingContainer
  }
}

// Not in `feature.ts`: the editor's script comes when it is first opened.
addStores({
  editListing: {
    make: ({ auth, appState, features }) => new EditListingContainer(auth, appState, features)
  }
})
