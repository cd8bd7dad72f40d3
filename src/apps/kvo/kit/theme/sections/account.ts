import { Colors } from '../Colors'
import { createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { card, centred, circle, emptyView, glyph, listRow, page, raised, row, spread } from './pieces'

const tier = (color: string) => ({ rowIcon: { ...glyph(24, color), marginRight: 12 } })

export const accountSections = {
  customerCareInfoStyle: (c: ThemeColors) => createStyles({ ...listRow(c), link: { color: c.link } }),
  faq: (c: ThemeColors) => createStyles(page(c)),
  faqQuestionList: (c: ThemeColors) => createStyles({ ...listRow(c), answer: { color: c.textSecondary, padding: 16 } }),
  genericInfoContentStyle: (c: ThemeColors) => createStyles(page(c)),

  moreScreenStyle: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      section: { marginBottom: 8, backgroundColor: c.surface },
      menuItem: { ...row, minHeight: 56, paddingHorizontal: 16, backgroundColor: c.surface },
      menuItemIcon: { ...glyph(24, c.textSecondary), marginRight: 16 },
      menuItemTitle: { flex: 1, color: c.textPrimary },
      moreIndicator: row,
      subDescription: { color: c.textThird, marginRight: 8 }
    }),
  summitClubRewards: () => ({
    ELITE: tier(Colors.emperor),
    SILVER: tier(Colors.osloGray),
    GOLD: tier(Colors.gold),
    PLATINUM: tier(Colors.slateGray),
    TITANIUM: tier(Colors.mineShaft),
    SOLITAIRE: tier(Colors.purpleDark),
    BLACK: tier(Colors.black)
  }),
  accountSettingStyle: (c: ThemeColors) =>
    createStyles({
      ...page(c),
      row: { ...spread, minHeight: 56 },
      avatar: raised,
      link: { color: c.link, textDecorationLine: 'underline' }
    }),
  editProfileScreen: (c: ThemeColors) =>
    createStyles({ ...page(c), row: { ...spread, minHeight: 56 }, value: { color: c.textThird } }),
  profilePicture: (c: ThemeColors) =>
    createStyles({
      container: { ...centred, paddingVertical: 24 },
      image: circle(96),
      editButton: { ...circle(32), position: 'absolute', right: 0, bottom: 0, backgroundColor: c.primary }
    }),
  debugMode: (c: ThemeColors) =>
    createStyles({
      ...page(c),
      row: { ...row, flexWrap: 'wrap', gap: 8 },
      button: { ...centred, minHeight: 36, paddingHorizontal: 12, borderRadius: 8, backgroundColor: c.sunken },
      input: { minHeight: 40, paddingHorizontal: 12, borderWidth: 1, borderColor: c.border, color: c.textPrimary }
    }),
  buyAdCreditsScreenStyle: (c: ThemeColors) =>
    createStyles({ ...page(c), price: { ...Platform.h2, color: c.textPrimary } }),

  ratingEntry: (c: ThemeColors) =>
    createStyles({
      container: { ...row, minHeight: 24 },
      icon: { ...glyph(16, Colors.sun), marginRight: 4 },
      text: { color: c.textPrimary }
    }),
  ratingStarViewStyle: () =>
    createStyles({ root: { ...row, flexWrap: 'wrap' }, stars: row, subText: { width: '100%' } }),
  reviewOverview: (c: ThemeColors) =>
    createStyles({
      ...card(c),
      average: { ...Platform.h1, color: c.textPrimary },
      bar: { height: 6, borderRadius: 3, backgroundColor: c.sunken }
    }),
  reviewCard: (c: ThemeColors) =>
    createStyles({ ...card(c), hidden: { color: Colors.orange }, date: { color: c.textThird } }),
  filterRating: (c: ThemeColors) =>
    createStyles({
      ...listRow(c),
      chip: { ...centred, height: 32, paddingHorizontal: 12, borderRadius: 16, backgroundColor: c.sunken }
    }),
  agentRatingEmptyView: (c: ThemeColors) => createStyles(emptyView(c)),
  appealedReviewEmpty: (c: ThemeColors) => createStyles(emptyView(c)),
  agentRatingReviewStatusReport: (c: ThemeColors) =>
    createStyles({ ...emptyView(c), successIcon: glyph(64, Colors.green), failureIcon: glyph(64, Colors.cinnabar) }),
  agentRatingReviewMessageInput: (c: ThemeColors) =>
    createStyles({
      ...page(c),
      input: { ...Platform.paraRegular1, color: c.textPrimary, minHeight: 120 },
      counter: { color: c.textThird }
    }),
  requestReview: (c: ThemeColors) =>
    createStyles({ ...page(c), image: { width: '100%', height: 200, borderRadius: 8 } })
}
