import { useNavigation, useRoute } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import { translate } from '../../../base/texts/translate'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { Button } from '../../../kit/button/Button'
import { Header } from '../../../kit/header/Header'
import { KeyboardAwareScrollView } from '../../../kit/KeyboardAwareScrollView'
import { DescriptionLengthError } from '../../../kit/message/DescriptionLengthError'
import { ErrorView } from '../../../kit/message/ErrorView'
import { ExpiredAccount } from '../../../kit/message/ExpiredAccount'
import { BlockableForm } from '../../../kit/press/BlockableForm'
import { LoadingSection } from '../../../kit/progress/LoadingSection'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { ExitOptionsBottomSheet } from './ExitOptionsBottomSheet'
import { getEditTitle } from './getEditTitle'
import { ReviewStepBottomSheet } from './ReviewStepBottomSheet'
import type { Step } from './useStep'

type ScrollProps = Omit<Parameters<typeof KeyboardAwareScrollView>[0], 'children'>

interface StepFrameProps {
  step: Step
  /** Renders the form. Only called once the step's data has loaded. */
  children: () => ReactNode
  /** Main button of the last step. */
  publish?: { onPress: () => void; disabled?: boolean; isRunning: boolean }
  /** Props of the form's scroll view. */
  scrolling?: ScrollProps
}

function useTitle({ step, isEdit, isNewer }: Step) {
  const { params } = useRoute()
  const { autoScrollSection } = useListingsCreation()
  const { listingCreationV3 } = useFeatureToggle().featureFlag ?? {}
  if (!isEdit) return `${step.number}. ${translate(step.title)}`
  if (isNewer) return getEditTitle(step.number, autoScrollSection, listingCreationV3)
  return (params as { title?: string } | undefined)?.title ?? translate(step.title)
}

function Footer({ step, publish }: Pick<StepFrameProps, 'step' | 'publish'>) {
  const { isEdit, isNewer, purpose, onNext, onBack } = step
  const main = {
    secondButtonTitle: translate(publish ? 'publish' : isEdit ? 'save' : 'next'),
    secondButtonOnPress: publish?.onPress ?? onNext,
    secondButtonDisabled: publish?.disabled,
    loading: publish?.isRunning || purpose !== undefined
  }
  const hasBack = !isNewer && !isEdit && step.step.number > 1
  return hasBack ? (
    <ActionButtonsFooter {...main} firstButtonTitle={translate('back')} firstButtonOnPress={onBack} />
  ) : (
    <ActionButtonsFooter {...main} firstButtonRemove />
  )
}

/** Header, buttons and bottom sheets around the form of a step, in both listing editors. */
export function StepFrame({ step, children, publish, scrolling }: StepFrameProps) {
  const navigation = useNavigation()
  const title = useTitle(step)
  const { isEdit, isReady, isFailed, isExpired, purpose, descriptionErrors } = step
  const isBusy = purpose !== undefined || publish?.isRunning === true

  const content = () => {
    if (isExpired) return <ExpiredAccount />
    if (isFailed) {
      return (
        <ErrorView
          description={ApolloHelper.getErrorMessage(step.error)}
          actionLabel={translate('try_again')}
          action={() => void step.reload()}
        />
      )
    }
    if (!isReady) return <LoadingSection />
    return (
      <>
        <BlockableForm isBlocked={isBusy}>
          <KeyboardAwareScrollView {...scrolling} style={styles.body} contentContainerStyle={styles.content}>
            {children()}
          </KeyboardAwareScrollView>
        </BlockableForm>
        <Footer {...{ step, publish }} />
      </>
    )
  }

  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={step.requestClose} />
      <Header
        navigation={navigation}
        title={title}
        titleLines={2}
        titleStyle={styles.title}
        headerLeftIcon={isEdit ? 'arrow_left' : 'close'}
        headerLeftOnPress={step.onClose}
        headerRight={
          step.enableReviewStep ? (
            <Button
              aria-label={translate('review_steps')}
              iconStart="list"
              iconStyle={styles.icon}
              disabled={isBusy}
              onPress={() => step.reviewSheet.current?.open()}
              style={styles.review}
            />
          ) : undefined
        }
        testId="listing-editor"
      />
      {content()}
      <ExitOptionsBottomSheet
        ref={step.exitSheet}
        isDraft={step.isDraft}
        onSaveDraft={step.onSaveDraft}
        onDiscardDraft={step.onDiscard}
        onBackdropPressed={step.stay}
      />
      <ReviewStepBottomSheet
        ref={step.reviewSheet}
        steps={step.steps}
        current={step.step}
        onSelectStep={step.onSelectStep}
      />
      <DescriptionLengthError
        isVisible={descriptionErrors.length > 0}
        errors={descriptionErrors}
        action={translate('save_this_listing')}
        editButtonOnPress={step.changeDescription}
        cancelButtonOnPress={step.dismissDescriptionErrors}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { padding: 16, paddingBottom: 32 },
  title: { lineHeight: 24 },
  review: { width: 48, height: 48, paddingHorizontal: 0 },
  icon: { fontSize: 24, color: Colors.black87 }
})
