import { Divider, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { Feedback, type FeedbackSettings } from '../summaries/Feedback'
import { CardBackgroundType } from './CardBackgroundType'

export interface CardConfig {
  background: CardBackgroundType
  showBorder: boolean
  showDivider: boolean
  showFeedback: boolean
  feedback?: FeedbackSettings
}

interface CardProps {
  header?: { title: string }
  config: CardConfig
  children?: ReactNode
}

/** Card for one kind of insight, which can ask for feedback. */
export function Card({ header, config, children }: CardProps) {
  const { background, showBorder, showDivider, showFeedback, feedback } = config
  const { spacing } = useVimble()
  return (
    <Surface
      backgroundColor={background === CardBackgroundType.White ? 'fill/neutral/secondary' : 'surface'}
      borderColor="border/active/secondary"
      borderWidth={showBorder ? 1 : 0}
      borderRadius="large"
      style={{ padding: spacing('x4'), gap: spacing('x4') }}
    >
      {header && (
        <Text role="heading" typography="label/m">
          {header.title}
        </Text>
      )}
      {children}
      {showDivider && <Divider />}
      {showFeedback && feedback && <Feedback feedback={feedback} background={background} />}
    </Surface>
  )
}
