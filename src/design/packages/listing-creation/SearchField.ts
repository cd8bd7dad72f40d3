/*
 * Builds the listingCreation search field on this package's text field.
 */
import { createSearchBox } from '../../search-field/createSearchBox'
import { createSearchField } from '../../search-field/createSearchField'
import { packages } from '../table'
import { TextField, useTextField } from './TextField'

export const SearchField = createSearchField(
  packages.listingCreation,
  { TextField, useTextField },
  { looseClearButton: true }
)

/**
 * Wraps the field above, so it must be created after it.
 */
export const SearchBox = createSearchBox(SearchField)
