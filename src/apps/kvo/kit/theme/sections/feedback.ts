import { Colors } from '../Colors'
import { createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { badge, centred, circle, cover, emptyView, glyph, notice, raised, row } from './pieces'

/** Styles for alerts, errors, empty states and introductions. */
export const feedbackSections = {
  notificationAlert: () =>
    createStyles({
      absolute: { position: 'absolute', left: 16, right: 16, zIndex: 5 },
      container: { borderRadius: 8, ...raised },
      cardBody: { borderRadius: 8, padding: 16, backgroundColor: Colors.purpleDark },
      titleRow: { ...row, alignItems: 'flex-start', columnGap: 8, paddingRight: 28 },
      title: { flexShrink: 1, color: Colors.white },
      newTag: { ...badge(Colors.purpleDark, Colors.white).container, marginTop: 2 },
      newTagText: { color: Colors.purpleDark },
      closeButton: { ...centred, position: 'absolute', top: 12, right: 12, width: 28, height: 28, zIndex: 1 },
      closeIcon: glyph(20, Colors.white),
      description: { color: Colors.white, marginTop: 4 },
      bold: { fontFamily: Platform.button.fontFamily, fontWeight: '600' },
      upArrow: { position: 'absolute', top: -22, left: 16 },
      downArrow: { position: 'absolute', bottom: -22, alignSelf: 'center', ...glyph(30, Colors.purpleDark) },
      buttonContainer: { alignSelf: 'flex-start', marginTop: 12 },
      buttonTitle: { color: Colors.white, textDecorationLine: 'underline' }
    }),
  alertModal: () =>
    createStyles({
      touchable: { ...cover, backgroundColor: Colors.black40 },
      container: { position: 'absolute', left: 16, right: 16, bottom: 96 },
      arrow: { position: 'absolute', bottom: -22, alignSelf: 'center', ...glyph(30, Colors.purpleDark) },
      buttonContainer: { alignSelf: 'flex-start', marginTop: 8, marginLeft: -16 }
    }),
  pageIndicator: (c: ThemeColors) =>
    createStyles({
      container: { ...row, justifyContent: 'center', columnGap: 8 },
      on: { ...circle(8), backgroundColor: c.primary },
      off: { ...circle(8), backgroundColor: c.border }
    }),

  inlineAlertsStyle: (c: ThemeColors) => createStyles(notice(c, c.warning, c.warningSurface)),
  waringStyles: (c: ThemeColors) =>
    createStyles({
      container: notice(c, c.warning, c.warningSurface).container,
      header: row,
      icon: { ...glyph(20, c.warning), marginRight: 8 },
      title: { flex: 1, color: c.textPrimary },
      body: { marginTop: 8 },
      text: { color: c.textSecondary },
      ctaTitle: { color: c.link }
    }),
  warningBadge: (c: ThemeColors) => createStyles(badge(c.warning, c.warningSurface)),
  warningBulk: (c: ThemeColors) =>
    createStyles({
      ...notice(c, c.warning, c.warningSurface),
      outlined: { borderWidth: 1, borderColor: c.warning },
      tip: { color: c.textSecondary, marginTop: 8 },
      pressableTip: { color: c.link },
      tipIcon: { ...glyph(14, c.textSecondary), verticalAlign: 'middle' }
    }),
  messageBoxStyles: (c: ThemeColors) =>
    createStyles({
      ...notice(c, c.info, c.infoSurface),
      title: { flex: 1, color: c.textPrimary },
      rightIcon: { ...glyph(20, c.textSecondary), marginLeft: 8 },
      action: { alignSelf: 'flex-start', marginTop: 12 },
      actionText: { color: c.white }
    }),
  purchaseWarning: (c: ThemeColors) => createStyles(notice(c, c.warning, c.warningSurface)),
  locationNote: (c: ThemeColors) => createStyles(notice(c, c.info, c.infoSurface)),

  emptyState: (c: ThemeColors) =>
    createStyles({
      ...emptyView(c),
      icon: { ...glyph(40, c.textThird), marginBottom: 12 },
      cta: { ...row, minHeight: 44, columnGap: 4, marginTop: 8 },
      ctaTitle: { color: c.link },
      arrow: glyph(20, c.link)
    }),
  noSearchResults: (c: ThemeColors) => createStyles(emptyView(c)),
  noListings: (c: ThemeColors) => createStyles(emptyView(c)),
  notFoundStyles: (c: ThemeColors) => createStyles(emptyView(c)),
  leadDetailsStyle: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      errorContainer: { ...centred, flex: 1, padding: 24, backgroundColor: c.surface }
    }),
  noteContactInfo: (c: ThemeColors) =>
    createStyles({
      container: { padding: 16, rowGap: 8 },
      titleContainer: row,
      headerContainer: { ...row, flex: 1, columnGap: 8 },
      icon: glyph(20, c.warning),
      title: { flex: 1, color: c.textPrimary },
      description: { color: c.textSecondary },
      paragraph: {},
      email: { color: c.link, textDecorationLine: 'underline' },
      phone: { color: c.link, textDecorationLine: 'underline' }
    })
}
