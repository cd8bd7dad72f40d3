import { oneLine } from '@vimble/text/oneLine'
import type { TypographyToken } from '@vimble/theme/tokenPaths'
import { systemWeight } from '@vimble/tokens/fontFace'
import { Colors, Platform } from '../theme'
import type { Vimble } from './useStyles'

const round = { alignItems: 'center', justifyContent: 'center' } as const
const row = { flexDirection: 'row', alignItems: 'center' } as const

export function listingPerformanceStyles(vimble: Vimble) {
  const { color, spacing, borderRadius } = vimble
  const typography = (token: TypographyToken) => {
    const type = vimble.typography(token)
    return { ...type, ...systemWeight(type.fontFamily) }
  }
  const primary = { color: color('text/active/primary') }
  const secondary = { color: color('text/active/secondary') }
  const box = { width: spacing('x4'), height: spacing('x4'), borderRadius: 2, overflow: 'hidden' } as const
  const card = {
    padding: spacing('x4'),
    borderWidth: 1,
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius('large'),
    backgroundColor: color('surface')
  } as const
  const buttons = { ...row, gap: spacing('x3'), paddingTop: spacing('x4') } as const

  return {
    headerCross: { ...round, marginLeft: spacing('x2') },
    headerIconContainer: { ...round, width: spacing('x10'), height: spacing('x10') },
    headerIconInnerIcon: { width: spacing('x6'), height: spacing('x6') },
    headerTitle: { ...Platform.textFontPoppinsBold, ...primary, ...oneLine },
    subtitleContainer: { ...row, gap: spacing('x1') },
    headerSubtitle: { ...typography('caption/xs'), ...secondary },
    amenitiesContainer: { ...row, gap: spacing('x1') },
    addressContainer: { ...row, flexShrink: 1 },
    headerAddress: { ...typography('caption/xs'), ...secondary, flexShrink: 1 },

    overviewCardContainer: {
      flex: 1,
      minHeight: 72,
      paddingVertical: spacing('x3'),
      // Leaves enough room for "Impressions" on the narrowest phones.
      paddingHorizontal: spacing('x2'),
      borderWidth: 1,
      borderRadius: borderRadius('large'),
      borderColor: Colors.inactivePrimary,
      backgroundColor: Colors.white
    },
    overviewCardTitleContainer: row,
    overviewCardTitle: { ...typography('caption/xs'), ...secondary },
    overviewCardCount: { ...typography('label/l'), ...primary },
    overviewExplainerCardContainer: {
      ...row,
      alignItems: 'flex-start',
      gap: spacing('x3'),
      paddingVertical: spacing('x3')
    },
    overviewExplainerModalTitle: { ...typography('label/m'), ...primary },
    overviewExplainerModalInfoText: { ...typography('body/s'), ...secondary },

    fullFlex: { flex: 1 },
    dateSelectorButtonText: { ...typography('label/s'), ...primary },
    datePickerHeaderContainer: { ...row, gap: spacing('x2'), padding: spacing('x2') },
    dateRangeHeaderTitle: { ...typography('label/l'), ...primary },
    datePickerFooterContainer: {
      padding: spacing('x4'),
      borderTopWidth: 1,
      borderTopColor: color('border/active/secondary'),
      backgroundColor: color('surface')
    },
    datePickerFromToContainer: { flexDirection: 'row', gap: spacing('x4') },
    datePickerLabelContainer: { flex: 1, gap: spacing('x1') },
    datePickerFooterButtonContainer: buttons,
    datePickerFooterButton: { flex: 1 },

    legendSectionContainer: { ...row, flexWrap: 'wrap', alignSelf: 'stretch', gap: spacing('x3') },
    legendSectionContainerWithZephraPro: {
      ...row,
      flexWrap: 'wrap',
      alignSelf: 'stretch',
      columnGap: spacing('x4'),
      rowGap: spacing('x2')
    },
    legendLabelContainer: { ...row, gap: spacing('x1') },
    legendLabelText: { ...typography('caption/xs'), ...secondary },
    linearGradientBoxContainer: box,
    zephraProBoxContainer: { ...box, borderWidth: 2, borderColor: color('fill/brand/purple') },
    linearGradientBoxIcon: { flex: 1 },
    circleIconContainer: { ...round, width: spacing('x4'), height: spacing('x4') },
    circle: { borderRadius: borderRadius('full') },

    priceInsightsContainer: { ...card, flexDirection: 'row', gap: spacing('x3') },
    lightBulbIconContainer: { width: 24, height: 24 },
    priceInsightsTitleContainer: { flex: 1, gap: spacing('x1') },
    priceInsightsTitleText: { ...typography('label/m'), ...primary },
    priceInsightsSubtitleText: { ...typography('body/s'), ...primary },
    priceInsightsInfoText: { ...typography('caption/xs'), ...secondary },
    recommendedActionsContainer: { gap: spacing('x3') },
    recommendedActionsTitleText: { ...typography('label/l'), ...primary },
    recommendedActionCardContainer: { ...card, alignItems: 'flex-start', gap: spacing('x3') },
    exclamationCircleContainer: { ...round, width: spacing('x5'), height: spacing('x5') },
    recommendedActionCardContainerTitle: { ...row, gap: spacing('x2') },
    recommendedActionCardTitleText: { ...typography('label/m'), ...primary, flexShrink: 1 },
    recommendedActionSubtitleText: { ...typography('body/s'), ...secondary },
    recommendedActionCardButtonText: { ...typography('label/s'), ...primary },
    adjustPriceFooterContainer: buttons,
    adjustPriceFooterButtonContainer: { flex: 1 },

    lpiGiveFeedbackContainer: { ...row, justifyContent: 'space-between', gap: spacing('x3'), padding: spacing('x4') },
    giveFeedbackLabel: { ...typography('body/s'), ...primary, flex: 1 },
    feedbackModalRatingContainer: { ...row, gap: spacing('x4') },
    feedbackModalRatingIcon: { ...round, width: 44, height: 44 },
    feedbackResumeBtn: { ...row, gap: spacing('x2'), minHeight: 44 },
    feedbackResumeBtnText: { ...typography('label/s'), ...primary }
  } as const
}
