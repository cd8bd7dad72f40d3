import { injectViewId } from '@platform/react/injectViewId'
import { ThumbsDownThumbHandNoContraOutline } from '@vimble/icons/ThumbsDownThumbHandNoContraOutline'
import { ThumbsUpThumbHandYesProOutline } from '@vimble/icons/ThumbsUpThumbHandYesProOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { InsightType } from '../../../base/constants/insightType'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { FeedbackType as Answer, Module, type Product } from '../../../kit/hooks/useFeedbackSubmission'
import { Touchable } from '../../../kit/press/Touchable'
import { useStore } from '../../../stores/StoreProvider'
import { CardBackgroundType } from '../cards/CardBackgroundType'
import type { UnitInsightsData } from '../data/UnitInsightsData'
import { type FeedbackDraft, FeedbackModal } from './FeedbackModal'
import { type FeedbackRecord, useCommonFeedback } from './useCommonFeedback'
import { ModuleToAiSummaryRequestTypeMap } from './vocabulary'

/** How a card asks for feedback: with a question and buttons for thumbs up and down, or with a link. */
export const FeedbackType = { Standard: 'standard', Link: 'link' } as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

export interface FeedbackSettings {
  type: FeedbackType
  product: Product
  module: Module
  linkText?: string
}

interface FeedbackProps {
  feedback: FeedbackSettings
  background: CardBackgroundType
}

const valuations: Module[] = [Module.UnitValuationEstimate, Module.ProjectValuationEstimate]

/** Returns the selected home and the card's content, to send with the feedback. */
function describe(store: UnitInsightsData, module: Module) {
  const { insightType, projectDetails, unitDetails, intentType, selectedBedBathValues } = store
  const isValuation = valuations.includes(module)
  const summary = ModuleToAiSummaryRequestTypeMap[module]
  return {
    inputData: {
      projectId: projectDetails?.property_id,
      projectName: projectDetails?.name,
      intentType,
      ...(insightType === InsightType.Unit ? { unit: unitDetails } : { unitType: selectedBedBathValues })
    },
    outputData: {
      summary: store.aiSummaries.get(summary) ?? store.unfinishedSummaries.get(summary),
      ...(isValuation && { valuation: store.valuationEstimateData })
    }
  }
}

const FeedbackRow = observer(({ feedback, background }: FeedbackProps) => {
  const { type, product, module, linkText } = feedback
  const { unitInsightsData: store, auth } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const [record, setRecord] = useState<FeedbackRecord | null>(null)
  const [isOpen, setOpen] = useState(false)
  const [draft, setDraft] = useState<FeedbackDraft>({ comment: '' })
  const { response, error, loading } = useCommonFeedback(record)
  const failed = error && record?.feedbackType

  const send = (feedbackType: string) => {
    // Ignore further presses while feedback is being sent, and afterwards.
    if (record && !error) return
    const { inputData, outputData } = describe(store, module)
    const { option, comment } = draft
    const isComplaint = feedbackType === Answer.Dislike
    setRecord({
      agentId: auth.data?.user.agentId,
      feedbackType,
      ...(isComplaint && { comment: comment.trim() }),
      product,
      module,
      inputData: { ...inputData, ...(isComplaint && option && { valuationFeedback: option }) },
      outputData
    })
  }

  if (response !== null)
    return (
      <Text role="status" typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: 'unit_insights.feedback.thanks' })}
      </Text>
    )
  const thumbs = [
    ['up', ThumbsUpThumbHandYesProOutline, () => send(Answer.Like)],
    ['down', ThumbsDownThumbHandNoContraOutline, () => setOpen(true)]
  ] as const
  return (
    <View style={{ gap: spacing('x2') }}>
      {type === FeedbackType.Link ? (
        <Touchable {...injectViewId('insight-feedback-link')} hitSlop={8} onPress={() => setOpen(true)}>
          <Text typography="body/xs" color="text/active/secondary" style={styles.link}>
            {linkText}
          </Text>
        </Touchable>
      ) : (
        <View style={[styles.row, { gap: spacing('x2') }]}>
          <Text typography="body/xs" style={styles.question}>
            {formatMessage({ id: 'unit_insights.feedback.question' })}
          </Text>
          {thumbs.map(([name, icon, press]) => (
            <Surface.Pressable
              key={name}
              {...injectViewId(`insight-feedback-${name}`)}
              role="button"
              aria-label={formatMessage({ id: `unit_insights.feedback.${name}` })}
              elevation="soft/down/small"
              borderRadius="full"
              backgroundColor={
                background === CardBackgroundType.White ? 'fill/neutral/secondary' : 'fill/neutral/primary'
              }
              // Disable the buttons while sending feedback. Otherwise, the agent could open the comment form, which the
              // thank-you message would then replace.
              disabled={loading}
              style={styles.thumb}
              onPress={press}
            >
              <Icon icon={icon} width={20} height={20} />
            </Surface.Pressable>
          ))}
        </View>
      )}
      {failed === Answer.Like && (
        <Text role="alert" typography="body/xs" color="text/error/primary">
          {formatMessage({ id: 'unit_insights.feedback.failure' })}
        </Text>
      )}
      <FeedbackModal
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        hasOptions={valuations.includes(module)}
        draft={draft}
        onChange={setDraft}
        isSending={loading}
        hasFailed={failed === Answer.Dislike}
        onSubmit={() => send(Answer.Dislike)}
      />
    </View>
  )
})

/** Asks for feedback on a card. Resets when the agent selects another project, unit or unit type. */
export const Feedback = observer((props: FeedbackProps) => (
  <FeedbackRow key={useStore().unitInsightsData.selectionVersion} {...props} />
))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  thumb: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  link: { textDecorationLine: 'underline' }
})
