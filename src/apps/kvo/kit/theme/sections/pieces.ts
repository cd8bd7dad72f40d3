import { Colors } from '../Colors'
import type { AnyStyle } from '../createStyles'
import { Platform } from '../Platform'
import type { ThemeColors } from '../ThemeColors'

const set = <K extends string>(styles: Record<K, AnyStyle>) => styles

export const row: AnyStyle = { flexDirection: 'row', alignItems: 'center' }
export const spread: AnyStyle = { ...row, justifyContent: 'space-between' }
export const centred: AnyStyle = { alignItems: 'center', justifyContent: 'center' }
export const cover: AnyStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }
export const raised: AnyStyle = { boxShadow: `0 2px 8px ${Colors.shadowColor}` }
export const circle = (size: number): AnyStyle => ({ ...centred, width: size, height: size, borderRadius: size / 2 })
export const glyph = (fontSize: number, color: string): AnyStyle => ({ fontSize, color })
export const line = (c: ThemeColors): AnyStyle => ({ height: 1, backgroundColor: c.border })

/** Card in a list or on the dashboard. */
export const card = (c: ThemeColors) =>
  set({
    container: { backgroundColor: c.surface, borderRadius: 12, padding: 16, ...raised },
    header: { ...spread, marginBottom: 8 },
    row,
    icon: { ...glyph(24, c.textPrimary), marginRight: 8 },
    title: { color: c.textPrimary },
    description: { color: c.textSecondary, marginTop: 4 },
    footer: { ...spread, marginTop: 16 },
    link: { color: c.link }
  })

/** Centred message for an empty state. */
export const emptyView = (c: ThemeColors) =>
  set({
    container: { ...centred, flexGrow: 1, padding: 24 },
    image: { width: 160, height: 120, marginBottom: 24 },
    title: { color: c.textPrimary, textAlign: 'center' },
    description: { color: c.textSecondary, textAlign: 'center', marginTop: 8 },
    button: { alignSelf: 'center', marginTop: 24 }
  })

/** Full-screen page with text, and a footer for buttons. */
export const page = (c: ThemeColors) =>
  set({
    container: { flex: 1, backgroundColor: c.surface },
    content: { padding: 16 },
    title: { color: c.textPrimary, marginBottom: 8 },
    description: { color: c.textSecondary, marginBottom: 16 },
    separator: line(c),
    footer: { padding: 16, backgroundColor: c.surface, borderTopWidth: 1, borderTopColor: c.border }
  })

/** Row of a list or menu. */
export const listRow = (c: ThemeColors) =>
  set({
    container: { ...row, minHeight: 56, paddingHorizontal: 16, backgroundColor: c.surface },
    icon: { ...glyph(24, c.textSecondary), marginRight: 12 },
    textContainer: { flex: 1, paddingVertical: 8 },
    title: { color: c.textPrimary },
    description: { color: c.textSecondary },
    rightIcon: { ...glyph(20, c.textThird), marginLeft: 12 },
    separator: line(c)
  })

export const badge = (ink: string, backgroundColor: string) =>
  set({
    container: { ...row, alignSelf: 'flex-start', backgroundColor, borderRadius: 4, paddingHorizontal: 6, height: 20 },
    icon: { ...glyph(14, ink), marginRight: 4 },
    text: { color: ink }
  })

/** Message with an icon, in the colours for its type, such as warning or info. */
export const notice = (c: ThemeColors, ink: string, backgroundColor: string) =>
  set({
    container: { backgroundColor, borderRadius: 8, padding: 12 },
    row: { ...row, alignItems: 'flex-start' },
    icon: { ...glyph(20, ink), marginRight: 8 },
    title: { color: c.textPrimary, flexShrink: 1 },
    text: { color: c.textSecondary, marginTop: 4 },
    action: { color: ink, marginTop: 8 }
  })

export const header = (c: ThemeColors) => ({
  container: { ...spread, height: Platform.headerHeight, paddingHorizontal: 16, backgroundColor: c.surface },
  title: { ...Platform.textFontPoppinsBold, color: c.textPrimary },
  tint: { color: c.textPrimary },
  bottomBorder: { borderBottomWidth: 1, borderBottomColor: c.border }
})
