import '../signedIn'
import { act, render, screen } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import { Text } from 'react-native'
import { AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { DarkTheme, DefaultTheme } from './createTheme'
import { ThemeProvider, useTheme } from './ThemeProvider'

function Sample() {
  const { colors, moreScreenStyle } = useTheme()
  return <Text style={moreScreenStyle.menuItemTitle}>{colors.surface}</Text>
}

test('components use the theme from the settings', async () => {
  const store = new AppStore()
  render(
    <StoreProvider value={store}>
      <ThemeProvider>
        <Sample />
      </ThemeProvider>
    </StoreProvider>
  )
  expect(screen.getByText(DefaultTheme.colors.surface)).toHaveStyle(DefaultTheme.moreScreenStyle.menuItemTitle)
  await act(async () => runInAction(() => Object.assign(store.appState, { theme: 'night' })))
  expect(screen.getByText(DarkTheme.colors.surface)).toHaveStyle(DarkTheme.moreScreenStyle.menuItemTitle)
})

test('both themes have every section', () => {
  for (const theme of [DefaultTheme, DarkTheme]) {
    expect(Object.entries(theme).filter(([, section]) => !section)).toEqual([])
  }
})
