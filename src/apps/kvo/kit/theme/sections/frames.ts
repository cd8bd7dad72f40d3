import { createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { centred, glyph, header, line, listRow, raised, row, spread } from './pieces'

const titled = (c: ThemeColors) => ({
  container: { paddingHorizontal: 16, paddingVertical: 16, backgroundColor: c.surface },
  title: { color: c.textPrimary, marginBottom: 12 }
})

/** Styles for headers, sheets, menus and layouts. */
export const frameSections = {
  lineSeparator: (c: ThemeColors) => createStyles({ container: line(c) }),

  mainHeader: (c: ThemeColors) => createStyles(header(c)),
  dashboardHeader: (c: ThemeColors) =>
    createStyles({
      container: { ...row, minHeight: 72, paddingHorizontal: 16, columnGap: 12, backgroundColor: c.surface },
      title: { flex: 1 }
    }),
  mrtHeader: (c: ThemeColors) => createStyles({ ...header(c), logo: { width: 50, height: 28, marginRight: 8 } }),
  faqHeader: (c: ThemeColors) => createStyles(header(c)),

  tabBar: (c: ThemeColors) =>
    createStyles({
      container: { backgroundColor: c.surface, borderTopWidth: 1, borderTopColor: c.border },
      label: { ...Platform.captionTinyBold, color: c.textThird },
      activeLabel: { color: c.primary },
      icon: glyph(24, c.textThird),
      activeIcon: { color: c.primary }
    }),
  materialTopTabView: (c: ThemeColors) =>
    createStyles({
      tabBar: { backgroundColor: c.surface, boxShadow: 'none' },
      indicator: { height: 3, backgroundColor: c.primary },
      label: { ...Platform.bodyBold2, color: c.textThird },
      activeLabel: { color: c.textPrimary }
    }),
  platformViewTabs: (c: ThemeColors) =>
    createStyles({
      container: { ...row, backgroundColor: c.surface },
      tab: { ...centred, flex: 1, height: 48, borderBottomWidth: 2, borderBottomColor: c.border },
      activeTab: { borderBottomColor: c.primary },
      title: { color: c.textThird },
      activeTitle: { color: c.textPrimary }
    }),

  bottomView: (c: ThemeColors) =>
    createStyles({ container: { backgroundColor: c.surface, borderTopWidth: 1, borderTopColor: c.border } }),
  collapsedFooterViewStyles: (c: ThemeColors) =>
    createStyles({ container: { ...spread, padding: 16 }, title: { color: c.textPrimary }, amount: row }),
  expandedFooterViewStyles: (c: ThemeColors) =>
    createStyles({
      container: { padding: 16 },
      row: { ...spread, marginBottom: 8 },
      title: { color: c.textSecondary },
      total: { color: c.textPrimary },
      separator: line(c)
    }),
  floatingFooter: (c: ThemeColors) =>
    createStyles({
      container: {
        ...row,
        position: 'absolute',
        alignSelf: 'center',
        borderRadius: 24,
        backgroundColor: c.surface,
        ...raised
      },
      button: { ...row, height: 48, paddingHorizontal: 16 },
      first: { paddingLeft: 20 },
      last: { paddingRight: 20 },
      disabled: { opacity: 0.4 },
      icon: { ...glyph(20, c.textPrimary), marginRight: 8 },
      text: { color: c.textPrimary },
      separator: { width: 1, height: 24, backgroundColor: c.border }
    }),
  list: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      content: { padding: 8 },
      footer: { ...centred, height: 64 },
      // Despite the name, hides a tooltip until its height is known. The tooltip keeps its space.
      emptyNotificationAlert: { opacity: 0 }
    }),
  listHeaderAdCreditsInfo: (c: ThemeColors) =>
    createStyles({
      ...listRow(c),
      title: { flex: 1, color: c.textPrimary, fontFamily: Platform.bodyRegular1.fontFamily, fontWeight: 'normal' },
      bold: { fontFamily: Platform.button.fontFamily, fontWeight: '600' },
      value: { color: c.textPrimary, marginLeft: 4 },
      button: { color: c.link }
    }),
  filterBar: (c: ThemeColors) =>
    createStyles({
      container: { ...row, columnGap: 8, paddingHorizontal: 16, height: 56, backgroundColor: c.surface },
      counter: { ...centred, minWidth: 18, height: 18, borderRadius: 9, backgroundColor: c.primary }
    }),
  filterLayout: (c: ThemeColors) => createStyles({ ...titled(c), button: { alignSelf: 'stretch', marginTop: 16 } }),
  mediaLayout: (c: ThemeColors) => createStyles(titled(c)),
  fieldLayout: (c: ThemeColors) =>
    createStyles({
      container: {},
      bottomMargin: { marginBottom: 16 },
      titleRow: { ...row, alignItems: 'flex-start', columnGap: 4, marginBottom: 8 },
      title: { flexShrink: 1 },
      subTitle: { color: c.textThird },
      required: { color: c.warning },
      infoRow: { ...row, alignItems: 'flex-start', columnGap: 8, marginTop: 4 },
      info: { flexShrink: 1, color: c.textThird },
      rightInfo: { marginLeft: 'auto', color: c.textThird },
      single: { flexShrink: 1, textAlign: 'right' },
      error: { color: c.error }
    }),
  columnsLayout: () =>
    createStyles({
      container: { rowGap: 8 },
      // Use padding instead of a gap, so that a cell has the same width alone and next to another cell.
      rowContainer: { ...row, alignItems: 'stretch', marginHorizontal: -4 },
      cell: { paddingHorizontal: 4 }
    }),

  pullToRefreshWebView: (c: ThemeColors) =>
    createStyles({ container: { flex: 1, backgroundColor: c.surface }, contentContainer: { flex: 1 } }),
  webScreenStyle: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.surface },
      toolbar: { borderBottomWidth: 1, borderBottomColor: c.border }
    }),
  htmlViewStyle: (c: ThemeColors) =>
    createStyles({
      text: { ...Platform.paraRegular1, color: c.textPrimary },
      a: { color: c.link },
      b: { fontFamily: Platform.button.fontFamily }
    })
}
