import { fetchLinkPreview } from '@platform/linkPreview'
import { useAtom, useSetAtom, useStore } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { postFormAtom, postLinkAtom, setPreviewDataAtom } from './postFormAtoms'

/** Loads the details of the linked page. Ignores responses about an earlier link. */
export function usePreviewGeneration() {
  const [link, writeLink] = useAtom(postLinkAtom)
  const store = useStore()
  const apply = useSetAtom(setPreviewDataAtom)
  const [state, setState] = useState<'loading' | 'failed'>()
  const newest = useRef(0)
  useEffect(
    () => () => {
      newest.current += 1
    },
    []
  )

  const setLink = (typed: string) => {
    newest.current += 1
    setState(undefined)
    writeLink(typed)
  }
  const generatePreview = async () => {
    newest.current += 1
    const run = newest.current
    setState('loading')
    const asked = store.get(postFormAtom)
    const preview = await fetchLinkPreview(link.trim()).catch(() => undefined)
    if (run !== newest.current) return
    if (preview) apply(preview, asked)
    setState(preview ? undefined : 'failed')
  }
  return { link, setLink, generatePreview, isGeneratingPreview: state === 'loading', hasFailed: state === 'failed' }
}
