import { createFamilyContext } from '../foundation/createFamilyContext'

/** Creates the context that buttons share with their parts. Each design package has its own. */
export const createButtonContext = <Fields extends object>() =>
  createFamilyContext<Fields>("Component must be wrapped within Vimble's Button")
