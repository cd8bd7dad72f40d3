import { createStyles } from '../../kit/theme/createStyles'
import type { CreatedStyles } from '../../kit/theme/createTheme'
import { card, line, row, spread } from '../../kit/theme/sections/pieces'
import type { ThemeColors } from '../../kit/theme/ThemeColors'

export const adCreditStyles = {
  buyAdCredits: (c: ThemeColors) =>
    createStyles({
      container: { flex: 1, backgroundColor: c.background },
      content: { padding: 16, rowGap: 16 },
      notice: { marginBottom: 0 },
      pending: { rowGap: 8 },
      pack: { ...card(c).container, rowGap: 8 },
      dimmed: { opacity: 0.5 },
      packTop: { ...row, columnGap: 16 },
      logo: { width: 56, height: 56 },
      texts: { flex: 1 },
      hint: { color: c.textSecondary },
      section: { ...card(c).container, rowGap: 8 },
      line: { ...spread, columnGap: 12, minHeight: 24 },
      separator: line(c),
      contact: { ...row, minHeight: 44 },
      footer: { padding: 16, rowGap: 8, backgroundColor: c.surface, borderTopWidth: 1, borderTopColor: c.border }
    })
}

declare module '../../kit/theme/createTheme' {
  interface Theme extends CreatedStyles<typeof adCreditStyles> {}
}
