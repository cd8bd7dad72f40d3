import { type LateScreens, lateScreen } from '../../navigation/lateScreen'
import { Screen } from '../../navigation/Screen'

export const coverPreviewScreens = {
  [Screen.ImagePreview]: lateScreen(async () => (await import('./ImagePreviewScreen')).ImagePreviewScreen),
  [Screen.VideoPreview]: lateScreen(async () => (await import('./VideoPreviewScreen')).VideoPreviewScreen),
  [Screen.SlideshowPreview]: lateScreen(
    async () => (await import('./slideshow/SlideshowPreviewScreen')).SlideshowPreviewScreen
  )
} satisfies LateScreens
