import { fetchLinkPreview } from '@platform/links/linkPreview'
import { useAtom, useSetAtom, useStore } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { postFormAtom, postLinkAtom, setPreviewDataAtom } from './postFormAtoms'

/** Loads the details of the linked page. Ignores responses about an earlier link. */
export function usePreviewGeneration() {
  const [link, storeLink] = useAtom(postLinkAtom)
  const store = useStore()
  const apply = useSetAtom(setPreviewDataAtom)
  const [state, setState] = useState<'loading' | 'failed'>()
  const latestRun = useRef(0)
  useEffect(
    () => () => {
      latestRun.current += 1
    },
    []
  )

  const setLink = (typed: string) => {
    latestRun.current += 1
    setState(undefined)
    storeLink(typed)
  }
  const generatePreview = async () => {
    latestRun.current += 1
    const run = latestRun.current
    setState('loading')
    const formAtRequest = store.get(postFormAtom)
    const preview = await fetchLinkPreview(link.trim()).catch(() => undefined)
    if (run !== latestRun.current) return
    if (preview) apply(preview, formAtRequest)
    setState(preview ? undefined : 'failed')
  }
  return { link, setLink, generatePreview, isGeneratingPreview: state === 'loading', hasFailed: state === 'failed' }
}
