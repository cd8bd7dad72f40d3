/*
 * Builds the listingCreation bottom shelf with this package's Button.
 */
import { createBottomShelf } from '../../modal/createBottomShelf'
import { packages } from '../table'
import { Button } from './Button'

export const BottomShelf = createBottomShelf(packages.listingCreation, Button, {
  // An `id` of "price" gives the bar the test ID "test-price"; without one, fixed names apply.
  viewIds: id => ({
    bar: { testID: `test-${id || 'bottom-shelf'}` },
    secondary: { testID: id ? `test-${id}-secondary-button` : 'test-bottom-shelf-button' },
    primary: { testID: id ? `test-${id}-primary-button` : 'bottom-shelf-right-button' }
  })
})
