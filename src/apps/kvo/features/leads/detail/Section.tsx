import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface SectionProps {
  /** Test ID of the section. The title's test ID is the same with the suffix "-title". */
  id?: string
  titleId?: string
  title: string
  children?: ReactNode
}

/** Section of the lead details, with a divider below. */
export function Section({ id, titleId = id && `${id}-title`, title, children }: SectionProps) {
  const { spacing } = useVimble()
  return (
    <>
      <View {...injectViewId(id)} style={{ gap: spacing('x2') }}>
        <Text {...injectViewId(titleId)} role="heading" typography="label/m">
          {title}
        </Text>
        {children}
      </View>
      <Divider />
    </>
  )
}
