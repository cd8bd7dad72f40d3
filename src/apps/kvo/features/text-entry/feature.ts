import { lazyComponent } from '@vimble/foundation/lazyComponent'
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
      /** Maximum number of characters. */
      limit?: number
      headerTitle?: string
      /** Defaults to "Save". */
      headerRightButtonTitle?: string
      onStartEditing?: () => void
      /** Called with the text. The screen stays open until `goBack` is called, so that nothing typed is lost. */
      onOkPress?: (text: string, screen: { goBack(): void }) => unknown
    }
  }
}

const component = lazyComponent(async () => (await import('./TextEntryScreen')).TextEntryScreen)

/** Screen to write a longer text. */
export const textEntry: Feature = {
  texts: { en, th },
  modalScreens: {
    [TEXT_ENTRY]: { component, options: textEntryNavigationOptions }
  }
}
