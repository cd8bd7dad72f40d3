import { createCardList } from '../../select-field/createCardList'
import { createHandledSelectField } from '../../select-field/createHandledSelectField'
import { packages } from '../table'
import { Modal } from './Modal'
import { TextField, useTextField } from './TextField'

export const { SelectField, SelectFiledIconArrow } = createHandledSelectField(
  packages.sharedFeatures,
  { TextField, useTextField },
  createCardList(packages.sharedFeatures, Modal)
)
