import { injectViewId } from '@platform/react/injectViewId'
import { Ai3StarsSparklesFill } from '@vimble/icons/Ai3StarsSparklesFill'
import { Icon, Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { AiDescriptionGenerationStatus as Status } from '../store/states'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { alternativeTextsKind, fetchAiDescriptionTotalAttempts, generateDescription, swapTexts } from './aiDescription'

const labels = {
  [Status.Idle]: 'ai_description_generator.button.title.idle',
  [Status.Loading]: 'ai_description_generator.button.title.write',
  [Status.Success]: 'ai_description_generator.button.title.rewrite',
  [Status.Error]: 'ai_description_generator.button.title.idle'
} as const

/** Generates the headline and description with AI. The number of attempts is limited. */
export function AIDescriptionGenerator() {
  const store = useLcv3Store()
  const { formatMessage } = useLocalize()
  const { status, remainingAttempts, totalAttempts } = useLcv3Selector(({ experiments }) => experiments.aiDescription)
  const alternative = useLcv3Selector(alternativeTextsKind)
  const isDisabled = remainingAttempts === 0 || status === Status.Loading

  useEffect(() => void fetchAiDescriptionTotalAttempts(store), [store])

  return (
    <View {...injectViewId('ai-description-generator')} style={styles.card}>
      <View style={styles.texts}>
        <Text {...injectViewId('ai-description-generator-title')} typography="label/m" role="heading">
          {formatMessage({ id: 'ai_description_generator.heading' })}
        </Text>
        <Text
          {...injectViewId('ai-description-generator-description')}
          typography="body/xs"
          color="text/active/secondary"
        >
          {formatMessage({ id: 'ai_description_generator.sub_heading' })}
        </Text>
      </View>
      <View style={styles.action}>
        <Button
          {...injectViewId('ai-description-generator-button')}
          type="secondary"
          disabled={isDisabled}
          onPress={() => void generateDescription(store)}
          style={[styles.button, isDisabled && styles.disabled]}
        >
          <Button.Icon>
            <Icon
              icon={Ai3StarsSparklesFill}
              width={24}
              height={24}
              color={isDisabled ? 'icon/inactive/primary' : 'icon/active/primary'}
            />
          </Button.Icon>
          <Button.Text>{formatMessage({ id: labels[status] })}</Button.Text>
        </Button>
        {alternative && (
          <Button {...injectViewId('ai-description-generator-own-texts')} type="link" onPress={() => swapTexts(store)}>
            <Button.Text>{formatMessage({ id: `ai_description_generator.${alternative}_texts` })}</Button.Text>
          </Button>
        )}
        {totalAttempts !== null && remainingAttempts !== null && (
          <Text
            {...injectViewId('ai-description-generator-attempts')}
            typography="caption/xs"
            color="text/neutral/primary"
          >
            {formatMessage(
              { id: 'ai_description_generator.attempts' },
              { remaining: Math.max(0, totalAttempts - remainingAttempts), total: totalAttempts }
            )}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: '#EFF1F5', borderRadius: 24, padding: 20, gap: 16 },
  texts: { gap: 4 },
  action: { alignItems: 'center', gap: 12 },
  button: { width: '100%' },
  disabled: { opacity: 0.5 }
})
