import { createContext, type PropsWithChildren, useContext, useId } from 'react'
import { inBrowser } from '../foundation/inBrowser'

const Group = createContext('')

/** Lets the arrow keys move between the choices inside it, wherever they stand. It draws nothing. */
export const ChoiceGroup = ({ children }: PropsWithChildren) => <Group value={useId()}>{children}</Group>

/** For a choice of a `ChoiceGroup`. The keys themselves are heard by `watchChoiceKeys`. */
export const useChoiceKeys = () => inBrowser({ dataSet: { choice: useContext(Group) } })
