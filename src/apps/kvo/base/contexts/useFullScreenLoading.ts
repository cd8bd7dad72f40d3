import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface FullScreenLoadingController {
  /** Covers the app until `dismiss` is called. */
  show(content: { loadingText?: string }): void
  dismiss(): void
}

export const fullScreenLoadingContext = createContext<FullScreenLoadingController>({ show: NOOP, dismiss: NOOP })

export const useFullScreenLoading = () =>
  useRequiredContext(fullScreenLoadingContext, 'FullScreen loading must be used within a context')
