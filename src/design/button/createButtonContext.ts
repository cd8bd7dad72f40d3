import { createFamilyContext } from '../foundation/createFamilyContext'

/** What the parts of a button agree on. Each package has a context of its own. */
export const createButtonContext = <Fields extends object>() =>
  createFamilyContext<Fields>("Component must be wrapped within Vimble's Button")
