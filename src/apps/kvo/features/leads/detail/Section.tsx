import { injectViewId } from '@platform/injectViewId'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface SectionProps {
  /** Tests find the section by it, and its title by the same with "-title". */
  id?: string
  titleId?: string
  title: string
  children?: ReactNode
}

/** A part of the open lead, with a line below it. */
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
