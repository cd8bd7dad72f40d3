import { atom, useAtom } from 'jotai'
import { Platform } from 'react-native'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'

/** The `navigation` of the picker's screen, for each selection whose files aren't ready yet. */
const selectionsAtom = atom<readonly { navigation: unknown }[]>([])

/**
 * Returns whether the phone is still preparing files that the agent has picked on this screen. After the picker has
 * closed, the phone may have to download the files from the cloud or convert them. Pass each picker's result to
 * `prepare`. Don't let the agent save or publish a form meanwhile, because it would go without the files.
 */
export function usePreparation() {
  const navigation = useAgentsNavigation()
  const [selections, setSelections] = useAtom(selectionsAtom)

  const prepare = async <T>(files: Promise<T>): Promise<T> => {
    // Browsers don't always report a closed picker.
    if (Platform.OS === 'web') return files
    const selection = { navigation }
    setSelections(all => [...all, selection])
    return files.finally(() => setSelections(all => all.filter(each => each !== selection)))
  }
  return { isPreparing: selections.some(each => each.navigation === navigation), prepare }
}
