import { Colors } from '../Colors'
import { looks } from '../looks'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { badge, centred, circle, cover, emptyView, glyph, notice, raised, row, spread } from './pieces'

/** What tells the agent that something waits, failed, is missing or is new. */
export const feedbackSections = {
  loader: (c: ThemeColors) => ({ androidColor: c.indicator }),
  globalLoader: () =>
    looks({
      container: { ...cover, zIndex: 10 },
      background: { ...cover, backgroundColor: Colors.black40 },
      content: { ...cover, ...centred }
    }),
  fullScreenLoading: () =>
    looks({
      root: { ...cover, zIndex: 10 },
      container: { flex: 1, ...centred, padding: 24, backgroundColor: Colors.black40 },
      loaderBox: {
        ...centred,
        minWidth: 120,
        minHeight: 120,
        padding: 24,
        borderRadius: 12,
        backgroundColor: Colors.black50
      },
      text: { color: Colors.white, marginTop: 16, textAlign: 'center' }
    }),
  loadingContent: (c: ThemeColors) =>
    looks({ container: { ...centred, flex: 1 }, title: { color: c.textSecondary, marginTop: 16 } }),
  overlayLoadingViewStyles: () => looks({ content: { ...cover, ...centred }, loader: { padding: 16 } }),

  snackbar: () =>
    looks({
      container: {
        position: 'absolute',
        left: 8,
        right: 8,
        borderRadius: 8,
        backgroundColor: Colors.mineShaft
      },
      content: { ...spread, minHeight: 48, paddingHorizontal: 16, paddingVertical: 12 },
      message: { flex: 1, color: Colors.white },
      actionText: { color: Colors.grandis, marginLeft: 16 }
    }),
  tooltip: () =>
    looks({
      container: {
        position: 'absolute',
        borderRadius: 12,
        padding: 16,
        maxWidth: 288,
        backgroundColor: Colors.mineShaft
      },
      pointer: {
        position: 'absolute',
        width: 12,
        height: 12,
        borderRadius: 2,
        backgroundColor: Colors.mineShaft,
        transform: [{ rotate: '45deg' }]
      },
      text: { color: Colors.white },
      action: { alignSelf: 'flex-start', marginTop: 12 },
      actionText: { color: Colors.grandis }
    }),
  alert: (c: ThemeColors) =>
    looks({
      backdrop: { ...cover, ...centred, backgroundColor: Colors.black40, padding: 24 },
      container: {
        width: '100%',
        maxWidth: 400,
        maxHeight: '100%',
        borderRadius: 12,
        padding: 24,
        backgroundColor: c.surface
      },
      content: { flexGrow: 0, flexShrink: 1 },
      title: { color: c.textPrimary },
      description: { color: c.textSecondary, marginTop: 12 },
      subDescription: { color: c.textThird, marginTop: 8 },
      buttons: { ...row, flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8, marginTop: 24 },
      buttonsColumn: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
      button: { ...centred, maxWidth: '100%', minHeight: 44, paddingHorizontal: 12 },
      buttonText: { ...Platform.button, color: c.link }
    }),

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
  netInfo: (c: ThemeColors) =>
    looks({
      ...emptyView(c),
      container: { ...emptyView(c).container, flex: 1, backgroundColor: c.surface },
      image: { width: 138, height: 138, marginBottom: 24 },
      buttonTitle: { color: c.link }
    }),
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
