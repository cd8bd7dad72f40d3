import { createStyles } from '../../kit/theme/createStyles'
import type { CreatedStyles } from '../../kit/theme/createTheme'
import { card, centred, glyph, row, spread } from '../../kit/theme/sections/pieces'
import type { ThemeColors } from '../../kit/theme/ThemeColors'

export const adProductStyles = {
  adProduct: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      content: { padding: 16, rowGap: 16 },
      section: { ...card(c).container, rowGap: 4 },
      notice: { marginBottom: 0 },
      heading: { color: c.textPrimary },
      hint: { color: c.textSecondary },
      edit: { ...row, alignSelf: 'flex-start', minHeight: 44, marginBottom: -12 },
      link: { color: c.link },
      renewal: { ...spread, minHeight: 56, columnGap: 12 },
      renewalTexts: { flex: 1 },
      footer: { padding: 16, backgroundColor: c.surface, borderTopWidth: 1, borderTopColor: c.border }
    }),
  validItemDetail: (c: ThemeColors) =>
    createStyles({
      container: { paddingVertical: 4 },
      line: { borderBottomWidth: 1, borderBottomColor: c.border },
      row: { ...row, flexWrap: 'wrap', alignContent: 'center', columnGap: 8, minHeight: 36 },
      icon: glyph(18, c.textSecondary),
      title: { flexGrow: 1, flexShrink: 1, color: c.textSecondary },
      value: { flexShrink: 1, marginLeft: 'auto', color: c.textPrimary, textAlign: 'right' },
      discount: { ...row, flexWrap: 'wrap', flexShrink: 1, justifyContent: 'flex-end', gap: 6 },
      original: { color: c.textThird, textDecorationLine: 'line-through' },
      badge: { ...row, height: 20, borderRadius: 4, paddingHorizontal: 6, overflow: 'hidden' },
      badgeText: { color: c.white },
      until: { backgroundColor: c.errorSurface },
      untilText: { color: c.error },
      subtitle: { marginLeft: 26, color: c.textThird }
    }),
  customTabs: (c: ThemeColors) =>
    createStyles({
      container: { marginHorizontal: -16, overflow: 'hidden' },
      title: { paddingHorizontal: 16, color: c.textPrimary },
      bar: { ...row, marginHorizontal: 16, borderBottomWidth: 1, borderBottomColor: c.border },
      tab: { ...centred, flex: 1, height: 44, borderBottomWidth: 3, borderBottomColor: 'transparent' },
      selected: { borderBottomColor: c.primary },
      caption: { color: c.textSecondary },
      selectedCaption: { color: c.primary },
      strip: { flexDirection: 'row' },
      half: { paddingHorizontal: 16, paddingTop: 8 }
    })
}

declare module '../../kit/theme/createTheme' {
  interface Theme extends CreatedStyles<typeof adProductStyles> {}
}
