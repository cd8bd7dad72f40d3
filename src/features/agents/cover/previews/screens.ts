import { type LazyScreens, lazyScreen } from '../../navigation/lazyScreen'
import { Screen } from '../../navigation/Screen'

export const coverPreviewScreens = {
  [Screen.ImagePreview]: lazyScreen(async () => (await import('./ImagePreviewScreen')).ImagePreviewScreen),
  [Screen.VideoPreview]: lazyScreen(async () => (await import('./VideoPreviewScreen')).VideoPreviewScreen),
  [Screen.SlideshowPreview]: lazyScreen(
    async () => (await import('./slideshow/SlideshowPreviewScreen')).SlideshowPreviewScreen
  )
} satisfies LazyScreens
