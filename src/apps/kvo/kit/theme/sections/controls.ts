import { webProps } from '@vimble/foundation/webProps'
import { Colors } from '../Colors'
import { createStyles } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { centred, circle, cover, glyph, line, raised, row, spread } from './pieces'

export const controlSections = {
  numericSteper: (c: ThemeColors) =>
    createStyles({
      container: { ...spread, minHeight: 56 },
      leftContainer: { flex: 1 },
      subtitle: { color: c.textThird },
      rightContainer: row,
      minusButton: { padding: 4 },
      plusButton: { padding: 4 },
      enabledButton: glyph(28, c.link),
      disabledButton: { color: c.textDisable },
      descriptionText: { minWidth: 48, textAlign: 'center' }
    }),
  numericTextInputStepper: (c: ThemeColors) =>
    createStyles({
      container: { ...row, justifyContent: 'center' },
      button: { padding: 8 },
      icon: glyph(28, c.link),
      iconDisabled: { color: c.textDisable },
      input: { flex: 1, maxWidth: 200 },
      error: { color: c.error, textAlign: 'center', marginTop: 8 }
    }),
  quickFilter: (c: ThemeColors) =>
    createStyles({
      container: { ...row, height: 32, paddingHorizontal: 12, borderRadius: 16, backgroundColor: c.errorSurface },
      grayContainer: { backgroundColor: c.sunken },
      icon: { ...glyph(16, c.primary), marginRight: 4 },
      grayTitle: { color: c.textSecondary },
      boldTitle: { fontFamily: Platform.button.fontFamily }
    }),

  checkbox: (c: ThemeColors) =>
    createStyles({ container: { padding: 4 }, icon: glyph(24, c.textThird), activeIcon: { color: c.primary } }),
  switchToggle: (c: ThemeColors) =>
    createStyles({
      // Leave a margin for the switch's thumb, which sticks out at both ends of the track.
      track: {
        height: 20,
        marginHorizontal: 6,
        borderRadius: 10,
        borderWidth: 1,
        borderColor: c.border,
        justifyContent: 'center'
      },
      labelView: { ...cover, justifyContent: 'center', paddingHorizontal: 5 },
      label: { lineHeight: 18 },
      thumb: { marginLeft: -1, borderWidth: 1, borderColor: Colors.mercury, backgroundColor: Colors.white, ...raised }
    }),
  radioButton: (c: ThemeColors) =>
    createStyles({
      container: { ...row, flexWrap: 'wrap', rowGap: 8 },
      buttonContainer: {
        ...centred,
        minHeight: 40,
        paddingHorizontal: 16,
        borderRadius: 20,
        backgroundColor: c.sunken
      },
      selectedButtonContainer: { backgroundColor: c.primary },
      selectedTitle: { color: c.white },
      disabledTitle: { color: c.textDisable },
      separatorContainer: { width: 8 }
    }),
  radioButtonGroup: (c: ThemeColors) =>
    createStyles({
      rowContainer: { ...spread, minHeight: 48, borderBottomWidth: 1, borderBottomColor: c.border },
      lastRowContainer: { borderBottomWidth: 0 },
      leftContainer: { ...row, flex: 1 },
      checkbox: { ...glyph(24, c.textThird), marginRight: 12 },
      activeCheckbox: { color: c.primary },
      title: { color: c.textPrimary }
    }),
  sortBy: (c: ThemeColors) =>
    createStyles({
      container: {
        paddingHorizontal: 16,
        paddingBottom: 16,
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        backgroundColor: c.surface
      },
      title: { paddingTop: 20, paddingBottom: 8 },
      statusTitle: { color: c.textPrimary },
      rowContainer: { ...spread, minHeight: 48 },
      titleContainer: { ...row, flex: 1 },
      image: { width: 24, height: 24, marginRight: 12 },
      optionTitle: { flexShrink: 1, paddingVertical: 8 },
      activeTitle: { color: c.link },
      disabledTitle: { color: c.textDisable },
      rightRowContainer: { ...row, maxWidth: '50%', marginLeft: 8 },
      descriptionText: { flexShrink: 1, color: c.textSecondary, textAlign: 'right', marginRight: 4 }
    }),
  toggleButtonGroup: (c: ThemeColors) =>
    createStyles({
      container: { ...row, flexWrap: 'wrap', gap: 8 },
      button: {
        ...row,
        minHeight: 40,
        paddingHorizontal: 16,
        borderWidth: 1,
        borderColor: c.border,
        borderRadius: 20,
        backgroundColor: c.surface
      },
      activeButton: { borderColor: c.link, backgroundColor: c.errorSurface },
      tick: { ...glyph(16, c.link), marginRight: 4 },
      title: { flexShrink: 1, color: c.textPrimary },
      activeTitle: { flexShrink: 1, color: c.link },
      // In listing forms, show an error closer to its chips than to the next field.
      chips: { paddingBottom: 12 },
      error: { marginTop: -12, marginBottom: 16 },
      fold: { alignSelf: 'flex-start', paddingVertical: 4 }
    }),

  dropdown: (c: ThemeColors) => createStyles({ icon: glyph(20, c.textThird) }),
  multilineField: () => createStyles({ input: { height: 96 }, tallInput: { ...Platform.paraRegular1, height: 152 } }),
  checkboxField: (c: ThemeColors) =>
    createStyles({
      row: { ...row, alignItems: 'flex-start', columnGap: 8 },
      texts: { flex: 1, paddingVertical: 4 },
      title: { color: c.textPrimary },
      hint: { color: c.textThird }
    }),
  sideBySideField: () =>
    createStyles({
      row: { ...row, alignItems: 'flex-start' },
      // On a narrow phone, two values side by side would be cut off.
      loose: { flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
      column: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
      input: { ...webProps({ textOverflow: 'ellipsis' }) },
      inputContainer: { paddingHorizontal: 12 },
      separator: { width: 24, lineHeight: 56, textAlign: 'center' }
    }),
  valueEdit: (c: ThemeColors) =>
    createStyles({ screen: { flex: 1, backgroundColor: c.surface, padding: 16 }, hint: { color: c.textThird } }),

  // Sliders have a white background in both themes.
  discreteSlider: () =>
    createStyles({
      container: {
        alignItems: 'center',
        paddingTop: 12,
        paddingBottom: 20,
        borderRadius: 8,
        backgroundColor: Colors.white
      },
      track: { height: 4, borderRadius: 2, backgroundColor: Colors.mercury },
      selected: { backgroundColor: Colors.teal },
      marker: { ...circle(24), backgroundColor: Colors.white },
      markerShadow: raised,
      pressedMarker: { ...circle(28), backgroundColor: Colors.teal },
      innerMarker: { ...circle(12), backgroundColor: Colors.teal },
      stepMarkerStyle: { ...circle(8), top: -2, left: -4, backgroundColor: Colors.lightGray },
      stepLabelStyle: { color: Colors.emperor },
      stepLabelNoTopStyle: { color: Colors.emperor }
    }),
  discreteSliderLabel: () =>
    createStyles({
      container: { height: 32 },
      triangle: {
        position: 'absolute',
        top: 24,
        marginLeft: -5,
        borderTopWidth: 6,
        borderLeftWidth: 5,
        borderRightWidth: 5,
        borderTopColor: Colors.mineShaft,
        borderLeftColor: Colors.transparent,
        borderRightColor: Colors.transparent
      },
      labelContainer: {
        ...row,
        justifyContent: 'center',
        position: 'absolute',
        height: 24,
        paddingHorizontal: 4,
        borderRadius: 4,
        backgroundColor: Colors.mineShaft
      },
      icon: { marginRight: 4 },
      labelText: { color: Colors.white }
    }),

  // The picker follows the phone's dark mode, not the theme, so its texts have to be readable on white and black.
  datetimePicker: () =>
    createStyles({
      confirmButtonContainer: { ...centred, minHeight: 48, borderTopWidth: 1, borderTopColor: Colors.dustyGray },
      confirmButtonText: { ...Platform.button3, color: Colors.cinnabar },
      cancelButtonContainer: { ...centred, minHeight: 48, borderRadius: 12, backgroundColor: Colors.white },
      cancelButtonDarkContainer: { backgroundColor: Colors.iosButtonDark },
      cancelButtonText: { ...Platform.button3, color: Colors.cinnabar }
    }),
  dateRangeCalendar: (c: ThemeColors) =>
    createStyles({
      edges: { ...row, columnGap: 16, marginBottom: 12 },
      edge: { flex: 1 },
      // Extend the calendar into the sheet's padding, so that a week fits on small phones.
      calendar: { marginHorizontal: -12 },
      range: { textAlign: 'center', marginVertical: 12 },
      header: { ...spread, marginBottom: 8 },
      headerIcon: glyph(24, c.textPrimary),
      arrow: { ...centred, width: 40, height: 40 },
      previousArrow: { transform: [{ rotate: '180deg' }] },
      weekdayText: { flex: 1, textAlign: 'center', color: c.textSecondary },
      weekContainer: row,
      dayContentContainer: { flex: 1, height: 44, justifyContent: 'center' },
      dayIndicatorsContainer: { ...cover, flexDirection: 'row', top: 4, bottom: 4 },
      // Let the two halves of a selected day's background overlap slightly, to avoid a seam between them.
      dayIndicatorContainer: { flex: 1, marginHorizontal: -0.5 },
      daySelectedIndicatorContainer: { backgroundColor: c.errorSurface },
      dayContainer: { ...circle(36), alignSelf: 'center' },
      dayEdgeOfSelectionContainer: { backgroundColor: c.primary },
      endOfRecurringContainer: { borderWidth: 1, borderColor: c.link },
      dayTouchableContainer: { ...centred, width: 36, height: 36 },
      dayText: { color: c.textPrimary },
      daySelectedText: { color: c.white },
      dayDisabledText: { opacity: 0.45 },
      endOfRecurringText: { color: c.link }
    }),

  searchSuggestions: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.surface },
      rowContainer: { justifyContent: 'center', height: 48, paddingHorizontal: 16, paddingVertical: 8 },
      rowTitleContainer: spread,
      typeText: { flex: 1, marginRight: 8 },
      descriptionText: { color: c.textThird },
      hightlightedText: { color: c.link },
      separatorContainer: { ...line(c), marginHorizontal: 16 }
    }),
  scrollableTabs: (c: ThemeColors) => createStyles({ tabViewContainer: { flex: 1, backgroundColor: c.background } }),
  accordionView: (c: ThemeColors) =>
    createStyles({
      titleContainer: { ...spread, minHeight: 48 },
      title: { color: c.textPrimary, flex: 1 },
      icon: glyph(20, c.textSecondary),
      bodyBackground: { overflow: 'hidden' },
      bodyContainer: { position: 'absolute', width: '100%' }
    }),
  nextIndicator: (c: ThemeColors) => createStyles({ indicatorColor: { color: c.textThird } }),
  itemMenu: (c: ThemeColors) =>
    createStyles({
      // Same width as the font icons in other rows.
      vimbleIcon: { width: 24, alignItems: 'center', marginRight: 16 },
      tagContainer: {
        ...centred,
        minHeight: 20,
        marginHorizontal: 8,
        paddingHorizontal: 8,
        borderRadius: 10,
        backgroundColor: c.primary
      },
      tagText: { color: c.white },
      pointIcon: glyph(12, c.primary)
    })
}
