import { addTexts } from './translate'

/** Loads the texts that every screen may need. */
export async function init(): Promise<void> {
  addTexts((await import('./en')).en)
}
