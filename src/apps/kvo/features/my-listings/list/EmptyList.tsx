import { injectViewId } from '@platform/react/injectViewId'
import type { ReactNode } from 'react'
import { RefreshControl, ScrollView } from 'react-native'
import { Platform, useTheme } from '../../../kit/theme'

export interface EmptyListProps {
  onRefresh: () => void
  refreshing?: boolean
  /** The list's usual header, which is also shown if the list is empty. */
  header?: ReactNode
}

/** A list without rows, which can still be pulled down to refresh. */
export function EmptyList({
  id,
  onRefresh,
  refreshing = false,
  header,
  children
}: EmptyListProps & { id: string; children: ReactNode }) {
  const { listingStyle: styles } = useTheme()
  return (
    <ScrollView
      {...injectViewId(`${id}-scroll-container`)}
      contentContainerStyle={styles.content}
      refreshControl={
        Platform.platform === 'web' ? undefined : <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />
      }
    >
      {header}
      {children}
    </ScrollView>
  )
}
