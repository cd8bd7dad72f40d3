/*
 * Draws the body of the details step from a fixed list of parts. `ListingCreationStep2` and
 * `PropertyDetails` get `step`, `form` and `sections` from `useDetailsStep` and spread them into
 * `DetailsStep`. The list is filtered for the current form, and the parts that remain share that
 * one form object. Each of them also hands its layout handler to `sections.measure` under its
 * section name.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { StepFrame } from '../frame/StepFrame'
import { AdditionalDetailSection } from './AdditionalDetailSection'
import { FacilitiesSection } from './FacilitiesSection'
import { HighlightsSection } from './HighlightsSection'
import { ListingTypeSection } from './ListingTypeSection'
import { PriceDetailSection } from './PriceDetailSection'
import { TenureDetailSection } from './TenureDetailSection'
import { UnitDetailSection } from './UnitDetailSection'
import type { DetailsForm, Section, useDetailsStep } from './useDetailsStep'

interface Part {
  section: Section
  /**
   * Without a title the part gets no heading, as with the `type` part.
   */
  title?: TextId
  Content: ComponentType<{ form: DetailsForm }>
}

/**
 * The order here is the order on the screen. Section names must stay unique, because they are also
 * the React keys.
 */
const parts: readonly Part[] = [
  { section: 'type', Content: ListingTypeSection },
  { section: 'price', title: 'step2_price_title', Content: PriceDetailSection },
  { section: 'unit', title: 'step2_unit_details', Content: UnitDetailSection },
  { section: 'tenure', title: 'tenure_title_occupancy', Content: TenureDetailSection },
  { section: 'additional', title: 'additional_details', Content: AdditionalDetailSection },
  { section: 'highlights', title: 'property_highlights_features', Content: HighlightsSection },
  { section: 'facilities', title: 'facilities', Content: FacilitiesSection }
]

/** The details step of both listing editors, with the sections that apply to the listing. */
export function DetailsStep({ step, form, sections }: ReturnType<typeof useDetailsStep>) {
  // The flags may be missing; the empty object then leaves `listingCreationV3` undefined, which
  // counts as off.
  const { listingCreationV3 } = useFeatureToggle().featureFlag ?? {}
  // The `type` part needs the newer editor, and the `unit` part depends on the form's `isShown`.
  // The other parts pass without a condition.
  const hasPart = ({ section }: Part) =>
    section === 'type' ? form.isNewer : section !== 'unit' || form.isShown('unitDetailSection')
  // The shorter tenure heading needs both the newer editor and the flag. `TenureDetailSection`
  // passes the same condition to `isShown` for its occupancy field, so change the two together.
  const nameOf = (title: TextId) =>
    translate(title === 'tenure_title_occupancy' && form.isNewer && listingCreationV3 ? 'tenure_title' : title)
  return (
    <StepFrame step={step} scrolling={sections.scrolling}>
      {() => (
        <>
          <Text style={styles.description}>{translate('step2_description')}</Text>
          {parts.filter(hasPart).map(({ section, title, Content }) => (
            <View key={section} onLayout={sections.measure(section)} style={styles.part}>
              {title ? (
                <Text role="heading" style={styles.title}>
                  {nameOf(title)}
                </Text>
              ) : null}
              <Content form={form} />
            </View>
          ))}
        </>
      )}
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  description: { ...Fonts.weight300_14, color: Colors.labelDescription },
  part: { gap: 16, paddingVertical: 16 },
  title: { ...Fonts.weight700_18, color: Colors.text }
})
