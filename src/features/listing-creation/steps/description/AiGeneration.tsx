import { ResultFailure, type ResultFailureProps } from '@core/result-screens/ResultFailure'
import { ResultLoader } from '@core/result-screens/ResultLoader'
import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { BuildProfile } from '@platform/build/BuildProfile'
import { Ai3StarsSparklesFill } from '@vimble/icons/Ai3StarsSparklesFill'
import { useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { Card } from '@vimble/packages/listing-creation/Card'
import { useAtomValue, useSetAtom, useStore } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { descriptionMember } from '../../fields/description/descriptionUIAtom'
import {
  attemptDetailResultAtom,
  generateDescriptionActionAtom,
  generateDescriptionResultAtom,
  loadAttemptDetailActionAtom,
  otherTextsAtom,
  swapTextsAtom
} from '../../fields/description/generationAtoms'
import { detailsReferencesDataResultAtom } from '../../fields/referenceAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { listingCreationAlertAtom } from '../../flow/frame/stepAlertAtoms'
import { useTexts } from '../../texts/useTexts'

function Attempts() {
  const remaining = useAtomValue(descriptionMember('attempts'))
  const total = useAtomValue(descriptionMember('totalAttempts'))
  const t = useTexts()
  if (remaining === undefined || total === undefined) return null
  return <Card.Text style={styles.centred}>{t('attempts_this_month', { remaining, total })}</Card.Text>
}

function GenerationCard() {
  const t = useTexts()
  const { spacing } = useVimble()
  const isCounted = useAtomValue(descriptionMember('buildProfile')) !== BuildProfile.Thailand
  const isDisabled = useAtomValue(descriptionMember('isAutoFillDisabled'))
  const outcome = useAtomValue(generateDescriptionResultAtom)?.status
  const generate = useSetAtom(generateDescriptionActionAtom)
  const setAlert = useSetAtom(listingCreationAlertAtom)
  // Load the names of the unit's features for the request, because earlier steps may not have done so.
  useAtomValue(detailsReferencesDataResultAtom)

  const otherTexts = useAtomValue(otherTextsAtom)
  const hasOtherTexts = Object.keys(otherTexts.texts).length > 0
  const swapTexts = useSetAtom(swapTextsAtom)
  const store = useStore()

  async function generateTexts() {
    const result = await generate()
    if (result?.status !== 'failure') return
    const isUsedUp = isCounted && store.get(draftFieldFamily('remainingAttempts')) === 0
    setAlert({
      isVisible: true,
      title: t('ai_generation_failed_title'),
      description: t(isUsedUp ? 'ai_generation_used_up' : 'ai_generation_failed_description'),
      color: 'red'
    })
  }

  return (
    <Card variant="secondary" accessible={false} style={{ gap: spacing('x5'), marginBottom: spacing('x5') }}>
      <Card.Title>{t('ai_generation_title')}</Card.Title>
      <Card.Text>{t('ai_generation_description')}</Card.Text>
      <Button
        type="secondary"
        testID="test-ai-generation-auto-fill-button"
        disabled={isDisabled}
        onPress={generateTexts}
      >
        <Button.Icon>
          <Ai3StarsSparklesFill />
        </Button.Icon>
        <Button.Text>{t(outcome === 'loading' ? 'writing' : outcome ? 'rewrite' : 'auto_fill')}</Button.Text>
      </Button>
      {hasOtherTexts && outcome !== 'loading' && (
        <Button type="link" testID="test-ai-generation-undo-button" onPress={swapTexts}>
          <Button.Text>{t(otherTexts.areOwn ? 'return_to_own_texts' : 'return_to_written_texts')}</Button.Text>
        </Button>
      )}
      {isCounted && <Attempts />}
    </Card>
  )
}

const Loading = () => (
  <View style={styles.loading}>
    <ResultLoadingIndicator />
  </View>
)

const Failure = (props: ResultFailureProps) => (
  <View style={{ marginBottom: useVimble().spacing('x5') }}>
    <ResultFailure {...props} />
  </View>
)

/** Lets the agent generate the headline and the description. */
export function AiGeneration() {
  const load = useSetAtom(loadAttemptDetailActionAtom)
  if (!useAtomValue(descriptionMember('isAiGenerationVisible'))) return null
  return (
    <ResultLoader atom={attemptDetailResultAtom} onRetry={load} LoadingComponent={Loading} FailureComponent={Failure}>
      <GenerationCard />
    </ResultLoader>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  // As high as the card for generating texts on most phones, so that the fields below don't move when it appears.
  loading: { height: 286, justifyContent: 'center' }
})
