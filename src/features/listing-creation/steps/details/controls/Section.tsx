import { useVimble } from '@vimble/packages/listing-creation'
import type { Atom } from 'jotai'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type TextKey, useTexts } from '../../../texts/useTexts'
import { FieldLabel } from '../../frame/FieldLabel'
import { Separator } from '../../frame/Separator'
import { Shown } from './Shown'

interface SectionProps {
  when: Atom<boolean>
  title: TextKey
  /** Prefix of the heading's test IDs. */
  id?: string
  isOptional?: boolean
  /** The line above the section. The first section has none. */
  separator?: ReactNode
  gap?: 'x4' | 'x5' | 'x6'
  children: ReactNode
}

/** Questions of the step under a common heading. */
export function Section({
  when,
  title,
  id,
  isOptional,
  separator = <Separator />,
  gap = 'x6',
  children
}: SectionProps) {
  const t = useTexts()
  const { spacing } = useVimble()
  return (
    <Shown when={when}>
      {separator}
      <View style={{ gap: spacing(gap) }}>
        <FieldLabel
          isHeading
          isOptional={isOptional}
          testID={id && `${id}-label`}
          optionalTestID={id && `${id}-optional`}
        >
          {t(title)}
        </FieldLabel>
        {children}
      </View>
    </Shown>
  )
}
