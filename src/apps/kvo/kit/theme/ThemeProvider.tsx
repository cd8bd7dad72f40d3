import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext } from 'react'
import { ThemeType } from '../../base/constants/common'
import { useStore } from '../../stores/StoreProvider'
import { DarkTheme, DefaultTheme, type Theme } from './createTheme'

export const ThemeContext = createContext<Theme>(DefaultTheme)

/** Provides the theme from the agent's settings. */
export const ThemeProvider = observer(({ children }: { children?: ReactNode }) => {
  const { appState } = useStore()
  return (
    <ThemeContext.Provider value={appState.theme === ThemeType.Default ? DefaultTheme : DarkTheme}>
      {children}
    </ThemeContext.Provider>
  )
})

export const useTheme = (): Theme => useContext(ThemeContext)
