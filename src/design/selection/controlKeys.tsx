import { createContext, type PropsWithChildren, useContext, useId } from 'react'
import { webProps } from '../foundation/webProps'

const Group = createContext('')

/** Lets the arrow keys move between the options inside it, however deeply they are nested. Renders no element. */
export const ChoiceGroup = ({ children }: PropsWithChildren) => <Group value={useId()}>{children}</Group>

/** Returns the props of an option in a `ChoiceGroup`. `watchChoiceKeys` handles the keys. */
export const useChoiceKeys = () => webProps({ dataSet: { choice: useContext(Group) } })
