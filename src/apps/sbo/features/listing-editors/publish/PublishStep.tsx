import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TierOption } from '../../../base/quotes/Quote'
import { useReturn } from '../../../base/requests/useReturn'
import { Divider } from '../../../kit/Divider'
import { KvoPublishWidget } from '../../../kit/KvoPublishWidget'
import { CreditDeduction } from '../../upgrade/offers'
import { StepFrame } from '../frame/StepFrame'
import type { Step } from '../frame/useStep'
import type { EditedListing } from '../listing/EditedListing'
import { AcceptanceDisclaimer } from './AcceptanceDisclaimer'
import { SummarySection } from './SummarySection'
import { usePublish } from './usePublish'

interface PublishStepProps {
  step: Step
  /** With the choice of the agent. */
  options?: readonly TierOption[]
  /** Draws the tiers to choose from. */
  children: (listing: EditedListing) => ReactNode
}

/** The last step of both editors: what the listing is, what it costs, and the way online. */
export function PublishStep({ step, options, children }: PublishStepProps) {
  const { publish, crossPublishing } = usePublish(step, options)
  const { listing } = step
  // Credits are bought elsewhere.
  useReturn(step.refresh)
  return (
    <StepFrame step={step} publish={publish}>
      {() =>
        listing ? (
          <View style={styles.column}>
            <SummarySection listing={listing} />
            <Divider />
            {children(listing)}
            <View style={styles.deduction}>
              <CreditDeduction options={options} listing={listing} />
            </View>
            {crossPublishing ? <KvoPublishWidget {...crossPublishing} /> : null}
            <Divider />
            <AcceptanceDisclaimer />
          </View>
        ) : null
      }
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  // It brings the margins of a screen's foot.
  deduction: { marginHorizontal: -16 }
})
