import { Colors } from '../Colors'
import { type AnyStyle, createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { centred, cover, emptyView, glyph, header, line, raised, row, spread } from './pieces'

// Makes the ends of buttons fully round, as in the design system.
const borderRadius = 24

/** Styles for one type of button. `root` is the outer view on Android. */
const button = (ink: string, backgroundColor: string, more: AnyStyle = {}) =>
  createStyles({
    root: { borderRadius, overflow: 'hidden' },
    container: { ...row, justifyContent: 'center', borderRadius, backgroundColor, ...more },
    small: { minHeight: 40, paddingHorizontal: 16, paddingVertical: 8 },
    large: { minHeight: 48, paddingHorizontal: 24, paddingVertical: 8 },
    title: { ...Platform.button, color: ink, textAlign: 'center', flexShrink: 1 },
    icon: glyph(20, ink),
    iconLeft: { marginRight: 8 },
    iconRight: { marginLeft: 8 }
  })

/** Styles needed before the agent signs in. */
export const firstSections = {
  buttonStyle: (c: ThemeColors) => ({
    common: createStyles({
      container: { overflow: 'hidden' },
      pressed: { opacity: 0.7 },
      filling: { flexGrow: 1 },
      loadingContainer: { marginLeft: 8 }
    }),
    primary: button(c.white, c.primary),
    bordered: button(c.link, c.surface, { borderWidth: 1, borderColor: c.link }),
    borderedBasic: button(c.textPrimary, c.surface, { borderWidth: 1, borderColor: c.border }),
    tertiary: button(c.textPrimary, c.sunken),
    textonly: button(c.link, Colors.transparent),
    fab: button(c.white, c.primary, raised),
    round: button(c.textPrimary, c.sunken),
    disabled: button(c.textDisable, c.surface, { borderWidth: 1, borderColor: c.border }),
    primaryDisabled: button(c.white, Colors.lightGray)
  }),

  input: (c: ThemeColors) =>
    createStyles({
      // The helper text is inside the box, because it would be hard to read on a coloured background.
      box: { borderWidth: 1, borderColor: c.border, borderRadius: 8, backgroundColor: c.surface, overflow: 'hidden' },
      readOnlyBox: { backgroundColor: c.sunken },
      row: { flexDirection: 'row', paddingHorizontal: 16 },
      column: { flex: 1 },
      accessory: { alignSelf: 'center' },
      line: { flexDirection: 'row' },
      label: {
        ...Platform.bodyRegular1,
        position: 'absolute',
        left: 0,
        right: 0,
        top: 16,
        color: c.textSecondary,
        transformOrigin: 'left top'
      },
      input: {
        ...Platform.bodyRegular1,
        flex: 1,
        minWidth: 0,
        minHeight: 56,
        paddingHorizontal: 0,
        paddingTop: 24,
        paddingBottom: 8,
        color: c.textPrimary,
        // No focus outline, because the border of the box already shows the focus.
        outlineWidth: 0
      },
      multilineInput: { minHeight: 120, textAlignVertical: 'top' },
      unlabelledInput: { paddingTop: 16, paddingBottom: 16 },
      readOnlyInput: { color: c.textSecondary },
      leftText: { marginRight: 8 },
      beside: { color: c.textSecondary, paddingTop: 24 },
      besideUnlabelled: { paddingTop: 16 },
      helper: { ...Platform.caption, color: c.textSecondary, paddingHorizontal: 16, paddingBottom: 8 },
      error: { ...Platform.caption, color: c.error, flex: 1 },
      errorRow: { ...row, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: c.errorSurface },
      errorIcon: { ...glyph(16, c.error), marginRight: 8 }
    }),

  inputAccessoryView: (c: ThemeColors) =>
    createStyles({ container: { ...spread, height: 44, paddingHorizontal: 16, backgroundColor: c.sunken } }),

  background: () => createStyles({ container: { flex: 1 } }),

  dorvelleLoginLogo: () => createStyles({ image: { width: 148, height: 32 } }).image,

  lineStyle: () =>
    createStyles({
      container: { ...spread, overflow: 'hidden', width: '100%' },
      solid: {},
      dotted: {},
      dashed: {}
    }),

  backButton: (c: ThemeColors) =>
    createStyles({
      container: { ...centred, minWidth: 48, height: Platform.headerHeight },
      icon: glyph(24, c.textPrimary),
      rightContainer: { ...centred, minWidth: 48, height: Platform.headerHeight, paddingHorizontal: 16 },
      disabledRightText: { color: c.textDisable }
    }),

  navigationOptions: (c: ThemeColors) =>
    createStyles({
      header: { backgroundColor: c.surface },
      title: { ...Platform.textFontPoppinsBold, color: c.textPrimary },
      card: { backgroundColor: c.background }
    }),

  stackHeader: (c: ThemeColors) =>
    createStyles({
      ...header(c),
      container: { ...header(c).container, paddingHorizontal: 4 },
      title: { ...Platform.headline6, color: c.textPrimary, flex: 1, textAlign: 'center' },
      // Long labels wrap, to leave room for the title.
      button: { borderWidth: 0, minWidth: 48, maxWidth: '40%', paddingHorizontal: 12, paddingVertical: 4 },
      closeIcon: glyph(24, c.textPrimary),
      activeTitle: { color: c.link },
      inactiveTitle: { color: c.textDisable }
    }),

  toolbarStyle: (c: ThemeColors) =>
    createStyles({
      container: { ...row, height: Platform.headerHeight, backgroundColor: c.surface },
      title: { flex: 1, marginRight: 16 }
    }),

  bottomSheet: (c: ThemeColors) =>
    createStyles({
      componentContainer: cover,
      place: { ...cover, justifyContent: 'flex-end' },
      // Lets a long list scroll below the header.
      card: { flexShrink: 1 },
      container: {
        backgroundColor: c.surface,
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        padding: 16
      },
      header: { ...spread, marginBottom: 16 },
      hideIcon: glyph(24, c.textPrimary),
      backdrop: { ...cover, backgroundColor: Colors.black }
    }),

  menu: (c: ThemeColors) =>
    createStyles({
      container: {
        position: 'absolute',
        minWidth: 200,
        borderRadius: 8,
        paddingVertical: 8,
        backgroundColor: c.surface,
        ...raised
      },
      row: { ...row, height: 48, paddingHorizontal: 16 },
      itemTitle: { flex: 1, color: c.textPrimary },
      disabledItemTitle: { color: c.textDisable },
      underline: { ...line(c), marginHorizontal: 16 }
    }),

  loader: (c: ThemeColors) => ({ androidColor: c.indicator }),

  globalLoader: () =>
    createStyles({
      container: { ...cover, zIndex: 10 },
      background: { ...cover, backgroundColor: Colors.black40 },
      content: { ...cover, ...centred }
    }),

  fullScreenLoading: () =>
    createStyles({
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
    createStyles({ container: { ...centred, flex: 1 }, title: { color: c.textSecondary, marginTop: 16 } }),

  overlayLoadingViewStyles: () => createStyles({ content: { ...cover, ...centred }, loader: { padding: 16 } }),

  snackbar: () =>
    createStyles({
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
    createStyles({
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
    createStyles({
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

  netInfo: (c: ThemeColors) =>
    createStyles({
      ...emptyView(c),
      container: { ...emptyView(c).container, flex: 1, backgroundColor: c.surface },
      image: { width: 138, height: 138, marginBottom: 24 },
      buttonTitle: { color: c.link }
    }),

  forgotPassword: () => createStyles({ description: { marginBottom: 20 }, button: { marginTop: 20 } }),

  customerSupport: () =>
    createStyles({
      hours: { flexGrow: 1, rowGap: 16 },
      buttonRow: { rowGap: 8, paddingTop: 16 },
      footer: { rowGap: 12, paddingTop: 24 }
    })
}
