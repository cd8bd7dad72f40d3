import { Colors } from '../../kit/theme/Colors'
import { createStyles } from '../../kit/theme/createStyles'
import type { CreatedStyles } from '../../kit/theme/createTheme'
import { card, centred, circle, glyph, line, listRow, page, raised, row } from '../../kit/theme/sections/pieces'
import type { ThemeColors } from '../../kit/theme/ThemeColors'

const chips = { ...row, flexWrap: 'wrap', gap: 8 } as const

export const listingLooks = {
  listingStyle: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      bar: { flexGrow: 0, backgroundColor: c.surface },
      barContent: { ...row, columnGap: 8, paddingHorizontal: 12, paddingVertical: 10 },
      separator: line(c),
      search: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: c.surface },
      rows: { flex: 1 },
      header: { rowGap: 8, padding: 8 },
      credits: { alignSelf: 'stretch' },
      footer: { ...centred, padding: 16, rowGap: 12 },
      content: { flexGrow: 1, paddingBottom: 160 },
      empty: { ...centred, flexGrow: 1, padding: 24, rowGap: 12 },
      emptyIcon: glyph(48, c.textThird),
      emptyText: { color: c.textSecondary, textAlign: 'center' },
      issues: { ...row, columnGap: 8, padding: 12, borderRadius: 8, backgroundColor: c.errorSurface },
      issuesIcon: glyph(20, c.error),
      issuesText: { flex: 1, color: c.textPrimary },
      engagement: { ...row, columnGap: 12, padding: 12, borderRadius: 12, backgroundColor: c.surface, ...raised },
      engagementPicture: { color: c.info },
      engagementTexts: { flex: 1, rowGap: 4 },
      advertising: { ...row, columnGap: 12, marginHorizontal: 8, marginBottom: 8, padding: 16, borderRadius: 12 },
      balloon: { ...row, alignItems: 'flex-start', columnGap: 8, padding: 16, paddingBottom: 28 },
      balloonTexts: { flex: 1, rowGap: 4 },
      balloonClose: { fontSize: 20 },
      alert: { position: 'absolute', left: 0, right: 0, bottom: 120 }
    }),

  listingCard: (c: ThemeColors) =>
    createStyles({
      container: {
        ...card(c).container,
        padding: 0,
        marginHorizontal: 8,
        marginBottom: 8,
        borderWidth: 2,
        borderColor: 'transparent'
      },
      selected: { borderColor: c.primary },
      face: { ...row, alignItems: 'flex-start', columnGap: 12, padding: 12, paddingBottom: 0 },
      photo: { ...centred, width: 96, height: 72, borderRadius: 8, overflow: 'hidden', backgroundColor: c.sunken },
      cover: { width: 96, height: 72 },
      noPhoto: glyph(32, c.textThird),
      texts: { flex: 1 },
      titleRow: { ...row, alignItems: 'flex-start', columnGap: 8 },
      title: { flex: 1 },
      more: { ...centred, width: 24, height: 24 },
      moreIcon: glyph(20, c.textSecondary),
      amenities: row,
      facts: { ...row, flexWrap: 'wrap', columnGap: 8, rowGap: 4, marginTop: 4 },
      dimmed: { opacity: 0.5 },
      body: { padding: 12, paddingTop: 8, rowGap: 6 },
      priceRow: { ...row, columnGap: 8 },
      tags: { ...row, flexWrap: 'wrap', gap: 4 },
      priceChange: { ...row, columnGap: 2, marginRight: 8 },
      priceUp: { color: c.error },
      priceDown: { color: c.success },
      smallIcon: { fontSize: 14 },
      issueRow: { ...row, columnGap: 4 },
      issue: { color: c.error },
      draftIssue: { color: c.warning },
      // No bottom padding: the buttons have a bottom margin instead, so that an empty row takes no space.
      buttons: { ...row, flexWrap: 'wrap', columnGap: 8, paddingHorizontal: 12 },
      button: {
        ...row,
        columnGap: 4,
        height: 32,
        marginBottom: 12,
        paddingHorizontal: 10,
        borderRadius: 16,
        borderWidth: 1,
        borderColor: c.border
      },
      buttonText: { color: c.textPrimary },
      toggle: { ...centred, width: 44, height: 44, marginRight: -12 },
      toggleIcon: glyph(20, c.textSecondary),
      ticked: { color: c.primary }
    }),

  listingCardExpanded: (c: ThemeColors) =>
    createStyles({
      container: { borderTopWidth: 1, borderTopColor: c.border, paddingBottom: 8 },
      separator: line(c),
      products: { ...row, alignItems: 'flex-start', paddingHorizontal: 4, paddingVertical: 4 },
      plus: { alignSelf: 'center', color: c.textThird },
      activate: { margin: 12 },
      expiry: { ...row, columnGap: 12, minHeight: 44, paddingHorizontal: 12, paddingVertical: 8 },
      expiryIconPlace: { ...centred, width: 28, height: 28 },
      rounded: { ...circle(28), backgroundColor: c.info },
      expiryIcon: glyph(18, c.textSecondary),
      roundedIcon: glyph(16, Colors.white),
      expiryText: { flex: 1, color: c.textSecondary },
      longAgo: { color: c.warning },
      infos: { ...row, flexWrap: 'wrap', alignItems: 'flex-start', rowGap: 12, padding: 12 },
      info: { width: '50%', rowGap: 4, paddingRight: 8 },
      singleLine: { minWidth: 0 },
      infoTitle: { color: c.textThird },
      infoText: { color: c.textPrimary },
      tabs: { ...row, borderBottomWidth: 1, borderBottomColor: c.border },
      tab: { ...centred, flex: 1, height: 44, color: c.textThird },
      activeTab: { color: c.primary, borderBottomWidth: 2, borderBottomColor: c.primary },
      tabLabel: { ...row, columnGap: 6 },
      waiting: { ...centred, minHeight: 140, rowGap: 12 },
      figures: { padding: 12, rowGap: 8 },
      figure: { ...row, columnGap: 12, minHeight: 44 },
      figureTexts: { flex: 1 },
      figureTitle: { ...row, columnGap: 4 },
      figureValues: { alignItems: 'flex-end' },
      suggestion: { rowGap: 8, padding: 12, borderRadius: 8, backgroundColor: c.infoSurface }
    }),

  rankModal: (_: ThemeColors) =>
    createStyles({
      container: { rowGap: 16 },
      compact: { rowGap: 8 },
      choices: chips
    }),
  rankAlert: (c: ThemeColors) =>
    createStyles({
      base: { borderRadius: 8, padding: 12, rowGap: 4 },
      titleRow: { ...row, columnGap: 4 },
      info: { backgroundColor: c.infoSurface },
      infoTitle: { color: c.info },
      success: { backgroundColor: c.successSurface },
      successTitle: { color: c.success },
      warning: { backgroundColor: c.warningSurface },
      warningTitle: { color: c.warning }
    }),

  giveFeedback: (c: ThemeColors) =>
    createStyles({
      ...listRow(c),
      container: { ...row, minHeight: 56, marginHorizontal: 8, paddingHorizontal: 12, columnGap: 8 },
      icon: glyph(20, c.textSecondary),
      button: { color: c.link }
    }),

  filterPage: (c: ThemeColors) =>
    createStyles({
      ...page(c),
      content: { padding: 16, rowGap: 24 },
      section: { rowGap: 12 },
      sub: { rowGap: 8 },
      chips,
      radio: { ...row, columnGap: 12, minHeight: 44 },
      radioIcon: glyph(24, c.textThird),
      marked: { color: c.primary },
      choice: { ...row, columnGap: 12, minHeight: 52 },
      choiceTexts: { flex: 1 }
    })
}

declare module '../../kit/theme/createTheme' {
  interface Theme extends CreatedStyles<typeof listingLooks> {}
}
