/*
 * Answers a request for a screenshot with a fixed base64 string instead of drawing the view. The
 * checks come first: an unknown tag, a photo on Android or another result type rejects the promise
 * with the engine's own `Error`.
 */
import type { Engine, Globals } from '../Engine'
import type { View, Views } from '../Views'
import type { Files } from './files'

/** Takes screenshots of views. On Android, this fails for photos, which Expo keeps in graphics memory. */
export function viewShot(engine: Engine, views: Views, files: Files): Globals {
  // Searches the whole subtree. An image whose source mentions "svg" doesn't count, but one
  // without a source does.
  const hasPhoto = ({ name, props, children }: View): boolean =>
    (/ExpoImage/.test(name) && !/svg/.test(JSON.stringify(props.source))) || children.some(hasPhoto)

  return {
    captureRef: async (tag: number, { result }: Globals) => {
      const view = views.all().find(each => each.tag === tag)
      if (!view) throw new engine.globals.Error(`There is no view ${tag}`)
      if (files.platform === 'android' && hasPhoto(view)) {
        throw new engine.globals.Error("Software rendering doesn't support hardware bitmaps")
      }
      if (result !== 'base64') throw new engine.globals.Error('Files of this library stay on the phone')
      return 'AA=='
    }
  }
}
