import { addStores } from '../../stores/AppStore'
import { EditListingContainer } from './model/EditListingContainer'

declare module '../../stores/Stores' {
  interface Stores {
    /** Missing until the editor's code has been loaded. */
    editListing: EditListingContainer
  }
}

// Registered here and not in `feature.ts`, because the editor's code is only loaded when the editor is first opened.
addStores({
  editListing: {
    make: ({ auth, appState, features }) => new EditListingContainer(auth, appState, features)
  }
})
