import '../signedIn'
import { useVimble } from '@vimble/packages/kelvaro'
import { ThemeVariant } from '@vimble/theme/Vimble'
import { type ReactNode, useMemo } from 'react'
import { View } from 'react-native'
import type { Locale } from '../../base/constants/build'
import { localeContext } from '../../base/contexts/useLocalize'
import { formatMessageOf } from '../../base/localization/messages'
import { en } from '../../base/texts/en'
import { en as signedInEn } from '../../base/texts/signedIn/en'
import { th as signedInTh } from '../../base/texts/signedIn/th'
import { th } from '../../base/texts/th'
import { StoreProvider } from '../../stores/StoreProvider'
import { DarkTheme, DefaultTheme } from '../theme/createTheme'
import { ThemeContext } from '../theme/ThemeProvider'

const messages: Record<Locale, Record<string, string>> = {
  en: { ...en, ...signedInEn },
  th: { ...th, ...signedInTh }
}

interface SampleProps {
  locale?: Locale
  gap?: number
  children?: ReactNode
}

/**
 * Provides the app's theme, language and stores to examples of components. The catalogue finds examples by their file
 * name, such as `Slider.examples.tsx` next to the component.
 */
export function Sample({ locale = 'en', gap = 12, children }: SampleProps) {
  const theme = useVimble().themeVariant() === ThemeVariant.Light ? DefaultTheme : DarkTheme
  const formatMessage = useMemo(() => formatMessageOf(messages[locale]), [locale])
  return (
    <StoreProvider>
      <ThemeContext.Provider value={theme}>
        <localeContext.Provider value={{ locale, formatMessage }}>
          <View style={{ gap }}>{children}</View>
        </localeContext.Provider>
      </ThemeContext.Provider>
    </StoreProvider>
  )
}
