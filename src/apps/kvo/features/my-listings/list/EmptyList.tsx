import { injectViewId } from '@platform/injectViewId'
import type { ReactNode } from 'react'
import { RefreshControl, ScrollView } from 'react-native'
import { Platform, useTheme } from '../../../kit/theme'

export interface EmptyListProps {
  onRefresh: () => void
  refreshing?: boolean
  /** What stands above the rows, when there are some. */
  header?: ReactNode
}

/** A list without rows can still be pulled down. */
export function EmptyList({
  id,
  onRefresh,
  refreshing = false,
  header,
  children
}: EmptyListProps & { id: string; children: ReactNode }) {
  const { listingStyle: look } = useTheme()
  return (
    <ScrollView
      {...injectViewId(`${id}-scroll-container`)}
      contentContainerStyle={look.content}
      refreshControl={
        Platform.platform === 'web' ? undefined : <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />
      }
    >
      {header}
      {children}
    </ScrollView>
  )
}
