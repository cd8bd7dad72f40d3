import { looks } from '../looks'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { badge, centred, circle, emptyView, glyph, notice, raised, row, spread } from './pieces'

/** What tells the agent that something waits, failed, is missing or is new. */
export const feedbackSections = {
  notificationAlert: (c: ThemeColors) =>
    looks({
      absolute: { position: 'absolute', left: 16, right: 16, zIndex: 5 },
      container: { borderRadius: 8, padding: 16, backgroundColor: c.surface, ...raised },
      cardBody: { borderRadius: 8, padding: 16, backgroundColor: c.surface },
      titleRow: spread,
      title: { ...row, flex: 1 },
      newTag: { ...badge(c.white, c.primary).container, marginLeft: 8 },
      closeIcon: glyph(20, c.textSecondary),
      description: { color: c.textSecondary, marginTop: 8 },
      bold: { fontFamily: Platform.button.fontFamily },
      upArrow: { position: 'absolute', top: -12, ...glyph(18, c.surface), transform: [{ rotate: '180deg' }] },
      downArrow: { position: 'absolute', bottom: -12, ...glyph(18, c.surface) },
      buttonContainer: { alignSelf: 'flex-end', marginTop: 8 }
    }),
  pageIndicator: (c: ThemeColors) =>
    looks({
      container: { ...row, justifyContent: 'center', columnGap: 8 },
      on: { ...circle(8), backgroundColor: c.primary },
      off: { ...circle(8), backgroundColor: c.border }
    }),

  inlineAlertsStyle: (c: ThemeColors) => looks(notice(c, c.warning, c.warningSurface)),
  waringStyles: (c: ThemeColors) =>
    looks({
      container: notice(c, c.warning, c.warningSurface).container,
      header: row,
      icon: { ...glyph(20, c.warning), marginRight: 8 },
      title: { flex: 1, color: c.textPrimary },
      body: { marginTop: 8 },
      text: { color: c.textSecondary },
      ctaTitle: { color: c.link }
    }),
  warningBadge: (c: ThemeColors) => looks(badge(c.warning, c.warningSurface)),
  warningBulk: (c: ThemeColors) =>
    looks({
      ...notice(c, c.warning, c.warningSurface),
      outlined: { borderWidth: 1, borderColor: c.warning },
      tip: { color: c.link }
    }),
  messageBoxStyles: (c: ThemeColors) => looks({ ...notice(c, c.info, c.infoSurface), actionText: { color: c.white } }),
  purchaseWarning: (c: ThemeColors) => looks(notice(c, c.warning, c.warningSurface)),
  locationNote: (c: ThemeColors) => looks(notice(c, c.info, c.infoSurface)),

  emptyState: (c: ThemeColors) => looks(emptyView(c)),
  noSearchResults: (c: ThemeColors) => looks(emptyView(c)),
  noListings: (c: ThemeColors) => looks(emptyView(c)),
  notFoundStyles: (c: ThemeColors) => looks(emptyView(c)),
  leadDetailsStyle: (c: ThemeColors) =>
    looks({
      container: { flex: 1, backgroundColor: c.background },
      errorContainer: { ...centred, flex: 1, padding: 24, backgroundColor: c.surface }
    }),
  noteContactInfo: (c: ThemeColors) =>
    looks({
      container: { padding: 16 },
      description: { color: c.textSecondary },
      email: { color: c.link },
      paragraph: { textAlign: 'center' }
    })
}
