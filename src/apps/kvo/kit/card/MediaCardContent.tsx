import { injectViewId } from '@platform/react/injectViewId'
import { useKeepClearOfMessages } from '@vimble/front/useKeepClearOfMessages'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { type ReactNode, useRef } from 'react'
import { View } from 'react-native'

export interface MediaCardContentProps {
  title?: string
  subtitle?: string
  children?: ReactNode
}

/** Texts of a media card, such as an offer and its price. Snackbars are placed so that they don't cover the texts. */
export function MediaCardContent({ title, subtitle, children }: MediaCardContentProps) {
  const { spacing } = useVimble()
  const view = useRef<View>(null)
  useKeepClearOfMessages(view)
  return (
    <View ref={view} style={{ gap: spacing('x1') }}>
      {title ? (
        <Text {...injectViewId('media-card-title')} typography="label/l" numberOfLines={1}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text {...injectViewId('media-card-subtitle')} typography="label/xs" numberOfLines={2}>
          {subtitle}
        </Text>
      ) : null}
      {children}
    </View>
  )
}
