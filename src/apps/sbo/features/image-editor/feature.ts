import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import type { ImageEditorParams } from './ImageEditorParams'
import { texts } from './texts'

type ImageEditorTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends ImageEditorTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    ImageEditor: ImageEditorParams
  }
}

/** An editor to rotate a listing's photo and add a caption. */
export const imageEditor: Feature = {
  texts,
  rootScreens: {
    ImageEditor: {
      component: lazyScreen('description_and_media', async () => (await import('./ImageEditor')).ImageEditor)
    }
  }
}
