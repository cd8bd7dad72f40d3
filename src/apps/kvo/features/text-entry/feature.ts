import { late } from '@vimble/foundation/late'
import { TEXT_ENTRY } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { textEntryNavigationOptions } from '../../kit/header-options/mainModals'
import { en } from './texts/en'
import { th } from './texts/th'

type EntryTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends EntryTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [TEXT_ENTRY]: {
      value?: string
      placeholder?: string
      /** How many characters there is room for. */
      limit?: number
      headerTitle?: string
      /** "Save" if it is missing. */
      headerRightButtonTitle?: string
      onStartEditing?: () => void
      /** Gets the text, and what closes the screen: it stays open until then, so that nothing typed is lost. */
      onOkPress?: (text: string, screen: { goBack(): void }) => unknown
    }
  }
}

const component = late(async () => (await import('./TextEntryScreen')).TextEntryScreen)

/** A screen for writing a longer text. */
export const textEntry: Feature = {
  texts: { en, th },
  modalScreens: {
    [TEXT_ENTRY]: { component, options: textEntryNavigationOptions }
  }
}
