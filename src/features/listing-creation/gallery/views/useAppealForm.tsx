import { MegaphoneLoudSpeakPromoteOutline } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
import { type ComponentProps, useState } from 'react'
import { AppealModal } from './AppealModal'
import type { MediaMenuAction } from './types'
import { useUnsentTexts } from './useUnsentTexts'

interface AppealFormProps {
  /** Used in test IDs. */
  id: string
  texts: ComponentProps<typeof AppealModal>['texts'] & { appeal: string; isSent: string }
  /** Resolves to whether the appeal was sent. */
  send: (mediaId: number, reason: string) => Promise<boolean>
}

/** Lets the agent appeal against a suspension. Returns the action for the menu, and the form that it opens. */
export function useAppealForm({ id, texts, send }: AppealFormProps) {
  const unsentTexts = useUnsentTexts()
  const [mediaId, setMediaId] = useState<number>()
  const close = () => setMediaId(undefined)
  return {
    actionFor: (suspended: number, isSent: boolean): MediaMenuAction => ({
      id: 'option-appeal',
      title: isSent ? texts.isSent : texts.appeal,
      icon: MegaphoneLoudSpeakPromoteOutline,
      disabled: isSent,
      onPress: () => setMediaId(suspended)
    }),
    modal: (
      <AppealModal
        id={`${id}-appeal`}
        shouldShow={mediaId !== undefined}
        onClose={reason => {
          close()
          if (mediaId !== undefined) unsentTexts.note(mediaId, reason)
        }}
        initialReason={unsentTexts.of(mediaId)}
        onSend={reason => {
          close()
          if (mediaId !== undefined) void unsentTexts.keep(mediaId, reason, send(mediaId, reason))
        }}
        texts={texts}
      />
    )
  }
}
