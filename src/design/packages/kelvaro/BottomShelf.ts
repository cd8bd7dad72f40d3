/*
 * Builds the kelvaro bottom shelf with this package's Button.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { createBottomShelf } from '../../modal/createBottomShelf'
import { packages } from '../table'
import { Button } from './Button'

export const BottomShelf = createBottomShelf(packages.kelvaro, Button, {
  // An `id` of "save" names the primary button "save-primary-button"; without one, fixed names
  // apply.
  viewIds: id => ({
    bar: injectViewId(id ?? 'bottom-shelf'),
    secondary: injectViewId(id ? `${id}-secondary-button` : 'bottom-shelf-left-button'),
    primary: injectViewId(id ? `${id}-primary-button` : 'bottom-shelf-right-button')
  })
})
