import { Colors } from '../Colors'
import { type Look, looks } from '../looks'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'
import { centred, circle, cover, glyph, line, raised, row, spread } from './pieces'

/** A field under its label, as the listing forms draw it. */
const field = (c: ThemeColors) =>
  ({
    container: { marginBottom: 16 },
    label: { color: c.textSecondary, marginBottom: 4 },
    input: { ...Platform.bodyRegular1, color: c.textPrimary, minHeight: 48 },
    inputContainer: { borderWidth: 1, borderColor: c.border, borderRadius: 8, paddingHorizontal: 12 },
    error: { color: c.error, marginTop: 4 }
  }) satisfies Record<string, Look>

export const controlSections = {
  numericSteper: (c: ThemeColors) =>
    looks({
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
    looks({
      container: { ...row, justifyContent: 'center' },
      button: { padding: 8 },
      icon: glyph(28, c.link),
      iconDisabled: { color: c.textDisable },
      input: { ...Platform.h2, color: c.textPrimary, minWidth: 96, textAlign: 'center' },
      error: { color: c.error, textAlign: 'center', marginTop: 8 }
    }),
  quickFilter: (c: ThemeColors) =>
    looks({
      container: { ...row, height: 32, paddingHorizontal: 12, borderRadius: 16, backgroundColor: c.errorSurface },
      grayContainer: { backgroundColor: c.sunken },
      icon: { ...glyph(16, c.primary), marginRight: 4 },
      grayTitle: { color: c.textSecondary },
      boldTitle: { fontFamily: Platform.button.fontFamily }
    }),

  checkbox: (c: ThemeColors) =>
    looks({ container: { padding: 4 }, icon: glyph(24, c.textThird), activeIcon: { color: c.primary } }),
  switchToggle: (c: ThemeColors) =>
    looks({
      track: { height: 24, borderRadius: 12, justifyContent: 'center' },
      labelView: { ...cover, ...centred },
      label: { color: c.white },
      thumb: { backgroundColor: c.white, ...raised }
    }),
  radioButton: (c: ThemeColors) =>
    looks({
      container: { ...row, flexWrap: 'wrap' },
      buttonContainer: { ...centred, height: 40, paddingHorizontal: 16, borderRadius: 20, backgroundColor: c.sunken },
      selectedButtonContainer: { backgroundColor: c.primary },
      selectedTitle: { color: c.white },
      disabledTitle: { color: c.textDisable },
      separatorContainer: { width: 8 }
    }),
  radioButtonGroup: (c: ThemeColors) =>
    looks({
      rowContainer: { ...spread, minHeight: 48, borderBottomWidth: 1, borderBottomColor: c.border },
      lastRowContainer: { borderBottomWidth: 0 },
      leftContainer: { ...row, flex: 1 },
      checkbox: { ...glyph(24, c.textThird), marginRight: 12 },
      activeCheckbox: { color: c.primary },
      title: { color: c.textPrimary }
    }),
  sortBy: (c: ThemeColors) =>
    looks({
      container: { paddingHorizontal: 16, paddingBottom: 16 },
      title: { paddingVertical: 16 },
      statusTitle: { color: c.textThird, paddingVertical: 8 },
      rowContainer: { ...spread, minHeight: 48 },
      titleContainer: { ...row, flex: 1 },
      image: { width: 24, height: 24, marginRight: 12 },
      activeTitle: { color: c.primary },
      rightRowContainer: row,
      descriptionText: { color: c.textThird }
    }),
  toggleButtonGroup: (c: ThemeColors) =>
    looks({
      container: { ...row, borderRadius: 8, backgroundColor: c.sunken, padding: 4 },
      button: { ...centred, flex: 1, minHeight: 40, borderRadius: 6 },
      activeButton: { backgroundColor: c.surface, ...raised },
      title: { color: c.textSecondary },
      activeTitle: { color: c.primary }
    }),

  dropdown: (c: ThemeColors) =>
    looks({
      ...field(c),
      inputContainer: { ...spread, borderWidth: 1, borderColor: c.border, borderRadius: 8, paddingHorizontal: 12 },
      icon: glyph(20, c.textThird)
    }),
  multilineField: (c: ThemeColors) =>
    looks({ ...field(c), input: { ...field(c).input, minHeight: 120, textAlignVertical: 'top', paddingVertical: 12 } }),
  checkboxField: (c: ThemeColors) =>
    looks({ ...field(c), row: { ...row, minHeight: 48 }, title: { color: c.textPrimary, flex: 1 } }),
  sideBySideField: (c: ThemeColors) =>
    looks({ ...field(c), row: { ...row, alignItems: 'flex-start', columnGap: 12 }, column: { flex: 1 } }),
  valueEdit: (c: ThemeColors) =>
    looks({ ...field(c), screen: { flex: 1, backgroundColor: c.surface, padding: 16 }, hint: { color: c.textThird } }),

  discreteSlider: (c: ThemeColors) =>
    looks({
      container: { paddingHorizontal: 16, paddingTop: 40 },
      track: { height: 4, borderRadius: 2, backgroundColor: c.border },
      selected: { backgroundColor: c.info },
      marker: { ...circle(24), backgroundColor: c.white },
      markerShadow: raised,
      pressedMarker: { ...circle(28), backgroundColor: c.info },
      innerMarker: { ...circle(12), backgroundColor: c.info },
      stepMarkerStyle: { ...circle(8), backgroundColor: Colors.silver },
      stepLabelStyle: { color: c.textSecondary, top: 16 },
      stepLabelNoTopStyle: { color: c.textSecondary }
    }),
  discreteSliderLabel: (c: ThemeColors) =>
    looks({
      container: { position: 'absolute', top: 0 },
      triangle: { position: 'absolute', top: 28, ...glyph(10, c.textPrimary) },
      labelContainer: { ...row, position: 'absolute', height: 28, borderRadius: 4, backgroundColor: c.textPrimary },
      icon: { marginLeft: 8 },
      labelText: { color: c.surface, paddingHorizontal: 8 }
    }),

  datetimePicker: (c: ThemeColors) =>
    looks({
      container: { borderRadius: 12, margin: 8, overflow: 'hidden', backgroundColor: c.surface },
      containerDark: { backgroundColor: Colors.iosButtonDark },
      confirmButton: { ...centred, height: 56, borderTopWidth: 1, borderTopColor: Colors.iosButtonBorder },
      confirmButtonText: { ...Platform.button3, color: c.primary },
      cancelButtonContainer: { borderRadius: 12, margin: 8, backgroundColor: c.surface },
      cancelButtonDarkContainer: { backgroundColor: Colors.iosButtonDark },
      cancelButtonText: { ...Platform.button3, color: c.textPrimary, textAlign: 'center', paddingVertical: 16 }
    }),
  dateRangeCalendar: (c: ThemeColors) =>
    looks({
      container: { backgroundColor: c.surface, padding: 16 },
      header: { ...spread, marginBottom: 16 },
      headerIcon: glyph(20, c.textPrimary),
      weekdayText: { flex: 1, textAlign: 'center', color: c.textThird },
      weekContainer: row,
      dayContentContainer: { flex: 1, height: 44, justifyContent: 'center' },
      dayIndicatorsContainer: { ...cover, flexDirection: 'row', marginVertical: 4 },
      dayIndicatorContainer: { flex: 1 },
      daySelectedIndicatorContainer: { backgroundColor: c.errorSurface },
      dayContainer: { ...circle(36), alignSelf: 'center' },
      dayEdgeOfSelectionContainer: { backgroundColor: c.primary },
      endOfRecurringContainer: { borderWidth: 1, borderColor: c.primary },
      dayTouchableContainer: { ...centred, width: 36, height: 36 },
      dayText: { color: c.textPrimary },
      daySelectedText: { color: c.white },
      dayDisabledText: { color: c.textDisable },
      endOfRecurringText: { color: c.primary }
    }),

  searchSuggestions: (c: ThemeColors) =>
    looks({
      container: { flex: 1, backgroundColor: c.surface },
      rowContainer: { justifyContent: 'center', height: 48, paddingHorizontal: 16, paddingVertical: 8 },
      rowTitleContainer: spread,
      typeText: { flex: 1, marginRight: 8 },
      descriptionText: { color: c.textThird },
      hightlightedText: { color: c.primary },
      separatorContainer: { ...line(c), marginHorizontal: 16 }
    }),
  scrollableTabs: (c: ThemeColors) => looks({ tabViewContainer: { flex: 1, backgroundColor: c.background } }),
  accordionView: (c: ThemeColors) =>
    looks({
      titleContainer: { ...spread, minHeight: 48 },
      title: { color: c.textPrimary, flex: 1 },
      icon: glyph(20, c.textSecondary),
      bodyBackground: { overflow: 'hidden' },
      bodyContainer: { position: 'absolute', width: '100%' }
    }),
  nextIndicator: (c: ThemeColors) => looks({ indicatorColor: { color: c.textThird } }),
  itemMenu: (c: ThemeColors) =>
    looks({
      tagContainer: { ...centred, height: 20, borderRadius: 10, paddingHorizontal: 8, backgroundColor: c.primary },
      tagText: { color: c.white },
      pointIcon: glyph(12, c.primary)
    })
}
