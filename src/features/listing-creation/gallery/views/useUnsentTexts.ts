import { useState } from 'react'

/** Texts about media that have not arrived: a form opens with what could not be sent from it. */
export function useUnsentTexts() {
  const [texts, setTexts] = useState<Readonly<Record<number, string>>>({})
  const note = (mediaId: number, text: string) => setTexts(others => ({ ...others, [mediaId]: text }))
  return {
    note,
    of: (mediaId: number | undefined) => (mediaId === undefined ? undefined : texts[mediaId]),
    /** Keeps a text until its request has succeeded. */
    async keep(mediaId: number, text: string, request: Promise<boolean>) {
      note(mediaId, text)
      if (await request) setTexts(({ [mediaId]: _, ...others }) => others)
    }
  }
}
