import { injectViewId } from '@platform/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export interface MediaCardContentProps {
  title?: string
  subtitle?: string
  children?: ReactNode
}

export const MediaCardContent = ({ title, subtitle, children }: MediaCardContentProps) => (
  <View style={{ gap: useVimble().spacing('x1') }}>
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
