import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface MediaModalRow {
  title: string
  onPress?: () => void
  withArrow?: boolean
}

export interface MediaScreenModal {
  show(rows: MediaModalRow[]): void
  close(): void
}

export const mediaModalContext = createContext<MediaScreenModal>({ show: NOOP, close: NOOP })

export const useMediaScreenModal = () =>
  useRequiredContext(mediaModalContext, 'useMediaScreenModal must be used within a mediaModalContext.Provider.')
