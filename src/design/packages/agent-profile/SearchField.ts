/*
 * Builds the agentProfile search field on top of this package's text field.
 */
import { createSearchField } from '../../search-field/createSearchField'
import { packages } from '../table'
import { TextField, useTextField } from './TextField'

export const SearchField = createSearchField(packages.agentProfile, { TextField, useTextField })
