import { createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { card, circle, emptyView, glyph, line, listRow, notice, page, raised, row, spread } from './pieces'

const widget = (c: ThemeColors) => ({
  ...card(c),
  value: { ...Platform.h3, color: c.textPrimary },
  disabledValue: { color: c.textDisable },
  separator: line(c)
})

const margin = Platform.SizeScale(16)

const emptyWidget = (c: ThemeColors) => ({
  ...emptyView(c),
  container: { ...card(c).container, ...emptyView(c).container }
})

/** Styles for the home dashboard, the leads tab and the notification centre. */
export const dashboardSections = {
  homeWidget: (c: ThemeColors) =>
    createStyles({
      ...widget(c),
      container: { ...card(c).container, marginHorizontal: margin },
      wide: { rowGap: 12 },
      cards: { columnGap: 12, paddingHorizontal: 16 },
      margins: { marginHorizontal: margin },
      header: { ...row, flexWrap: 'wrap', columnGap: 8, minHeight: 32 },
      icon: glyph(24, c.textPrimary),
      title: { flex: 1, minWidth: 100, color: c.textPrimary },
      more: { ...row, minHeight: 44, columnGap: 4 },
      chevron: glyph(16, c.textThird),
      text: { color: c.textSecondary },
      // Cancel the widget's padding, because lead cards have a margin that aligns them with its title.
      leads: { marginHorizontal: -16, marginBottom: -8 },
      entry: { ...spread, minHeight: 44, columnGap: 12 },
      entryText: { flex: 1, color: c.textPrimary },
      button: { alignSelf: 'flex-start', marginTop: 12 },
      centredButton: { alignSelf: 'center', marginTop: 16 },
      count: { width: 132, minHeight: 96, padding: 12, borderRadius: 12, backgroundColor: c.surface, ...raised },
      picture: { width: '100%', aspectRatio: 2, borderRadius: 8, marginBottom: 12 }
    }),
  subscriptionCard: (c: ThemeColors) => createStyles(card(c)),
  homePlaceholder: () =>
    createStyles({ container: { marginHorizontal: margin }, full: { width: '100%', marginHorizontal: 0 } }),
  outageStyle: (c: ThemeColors) =>
    createStyles({ ...notice(c, c.warning, c.warningSurface), closeIcon: glyph(20, c.textSecondary) }),
  announcementEmptyStyle: (c: ThemeColors) => createStyles(emptyWidget(c)),
  subscriptionEmptyStyle: (c: ThemeColors) => createStyles(emptyWidget(c)),
  pendingPayment: (c: ThemeColors) => createStyles(notice(c, c.error, c.errorSurface)),
  customWidgetOne: (c: ThemeColors) => createStyles(widget(c)),
  customWidgetTwo: (c: ThemeColors) => createStyles(widget(c)),
  imageBanner: () =>
    createStyles({ container: { borderRadius: 12, overflow: 'hidden' }, image: { width: '100%', aspectRatio: 2 } }),
  insightStyle: (c: ThemeColors) =>
    createStyles({
      ...widget(c),
      cell: { flex: 1 },
      headerText: { color: c.textThird },
      progress: { width: '98%', borderRadius: 10 }
    }),
  insightEmptyStyle: (c: ThemeColors) => createStyles(emptyWidget(c)),

  leadsSearch: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.surface },
      field: { ...row, height: 48, margin: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: c.sunken },
      icon: { ...glyph(20, c.textThird), marginRight: 8 },
      input: { ...Platform.bodyRegular2, flex: 1, color: c.textPrimary }
    }),
  leadsSearchMessage: (c: ThemeColors) => createStyles({ container: { padding: 16 }, text: { color: c.textThird } }),
  leadsSearchFooter: (c: ThemeColors) =>
    createStyles({ container: { padding: 24 }, text: { color: c.textThird, textAlign: 'center' } }),
  leadsSearchNoResults: (c: ThemeColors) =>
    createStyles({ ...emptyView(c), content: { flex: 1, justifyContent: 'center' } }),
  leadsDetailsInfoStyle: (c: ThemeColors) =>
    createStyles({ ...card(c), row: { ...spread, minHeight: 32 }, value: { color: c.textPrimary } }),

  notificationCenterContent: (c: ThemeColors) =>
    createStyles({
      ...listRow(c),
      unread: { backgroundColor: c.infoSurface },
      dot: { ...circle(8), backgroundColor: c.primary },
      date: { color: c.textThird }
    }),
  notificationCenterBottomSheet: (c: ThemeColors) => createStyles(page(c)),
  notificationCenterBottomSheetStyle: (c: ThemeColors) =>
    createStyles({ ...listRow(c), selected: { color: c.primary } })
}
