import { createOverlaySelectField } from '../../select-field/createOverlaySelectField'
import { packages } from '../table'
import * as family from './TextField'

export const { SelectField, SelectFiledIconArrow } = createOverlaySelectField(packages.kelvaro, family)
