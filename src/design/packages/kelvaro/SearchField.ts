/*
 * Builds the kelvaro search field on this package's text field module.
 */
import { createSearchField } from '../../search-field/createSearchField'
import { packages } from '../table'
import * as family from './TextField'

export const SearchField = createSearchField(packages.kelvaro, family)
