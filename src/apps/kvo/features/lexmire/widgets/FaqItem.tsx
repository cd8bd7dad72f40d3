/*
 * Shows one question as an accordion that keeps its own open state, so several questions can be
 * open at once. Opening one also reports it to Segment.
 */
import { Divider } from '@vimble/packages/kelvaro'
import { Accordion } from '@vimble/packages/kelvaro/Accordion'
import { type ReactNode, useState } from 'react'
import { LxsSegmentActions, useLXSSegment } from '../sign-in/useLXSSegment'

interface FaqItemProps {
  title: string
  index: number
  children: ReactNode
}

/** A question with an expandable answer. */
export function FaqItem({ title, index, children }: FaqItemProps) {
  const { LXSSegmentEvent } = useLXSSegment()
  const [isOpen, setOpen] = useState(false)
  const toggle = () => {
    // isOpen still holds the state before the press, so the event is sent on opening and not on
    // closing. Opening the same question twice sends two events.
    if (!isOpen) LXSSegmentEvent(LxsSegmentActions.ReadAnFaq, { index })
    setOpen(!isOpen)
  }
  return (
    <>
      <Accordion bold expanded={isOpen}>
        <Accordion.Header role="button" onPress={toggle}>
          <Accordion.Header.Title typography="body/m" numberOfLines={5}>
            {title}
          </Accordion.Header.Title>
        </Accordion.Header>
        <Accordion.Panel>{children}</Accordion.Panel>
      </Accordion>
      <Divider />
    </>
  )
}
