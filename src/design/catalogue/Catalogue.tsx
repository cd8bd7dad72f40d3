/*
 * Shows a menu of themes, packages and component families next to the examples of the selected
 * one. The URL is the source of truth: a choice is written to the query first, and the state is
 * then read back from it with fallbacks applied. Back and forward navigation goes through the same
 * reading step. Each change of the selection remounts the examples.
 */
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Surface, Text } from '../packages/core'
import type { Examples, PackageName } from './Examples'
import { ExamplesOf } from './ExamplesOf'
import { type ThemeName, themes } from './themes'

/** Reads the component family, theme and package from the URL, so that a screenshot of any page can be taken. */
function readSelection(families: Examples[]) {
  // Runs in the browser, as it needs `window.location`.
  const query = new URLSearchParams(window.location.search)
  // An unknown or absent family falls back to the first one. With an empty list it stays
  // undefined, and the returned name is then an empty string.
  const family = families.find(({ family }) => family === query.get('family')) ?? families[0]
  const theme = (query.get('theme') ?? 'light') as ThemeName
  const name = query.get('package') as PackageName
  // A package that the family lacks gives way to the family's first one. For example, going from a
  // family shown in `kelvaro` to one with just `core` selects `core`, although the query still
  // says `kelvaro` until the next choice.
  return {
    family: family?.family ?? '',
    theme: theme in themes ? theme : ('light' as const),
    package: family?.packages.includes(name) ? name : (family?.packages[0] ?? 'core')
  }
}

interface OptionBarProps {
  /**
   * Values serve as React keys, so they have to be unique within a bar. The label is just what the
   * user reads.
   */
  options: readonly (readonly [value: string, label: string])[]
  selected: string
  select: (value: string) => void
}

function OptionBar({ options, selected, select }: OptionBarProps) {
  return (
    <View style={styles.options}>
      {options.map(([value, label]) => (
        <Surface.Pressable
          key={value}
          role="tab"
          aria-selected={value === selected}
          borderRadius="small"
          backgroundColor={value === selected ? 'fill/static/secondary' : undefined}
          style={styles.option}
          onPress={() => select(value)}
        >
          <Text typography="label/xs" color={value === selected ? 'text/static/primary' : 'text/active/primary'}>
            {label}
          </Text>
        </Surface.Pressable>
      ))}
    </View>
  )
}

export function Catalogue({ families }: { families: Examples[] }) {
  // The initializer function reads the URL on mount, not on each render.
  const [selection, setSelection] = useState(() => readSelection(families))
  const isWide = useWindowDimensions().width >= 900

  // The browser fires `popstate` on back and forward. The cleanup removes the same function
  // instance, so no listener is left behind after an unmount or a new `families` array.
  useEffect(() => {
    const handlePopState = () => setSelection(readSelection(families))
    window.addEventListener('popstate', handlePopState)
    return () => window.removeEventListener('popstate', handlePopState)
  }, [families])

  // Merges one changed part into the current selection, so the other two survive in the new query.
  // `pushState` doesn't fire `popstate`, which is why the state has to be set here as well.
  const select = (part: Partial<Record<keyof typeof selection, string>>) => {
    window.history.pushState(null, '', `?${new URLSearchParams({ ...selection, ...part })}`)
    setSelection(readSelection(families))
  }
  const family = families.find(({ family }) => family === selection.family)
  // This early return has to stay below the hooks, which React needs in the same order on each
  // render.
  if (!family) return <Text>No component has examples yet.</Text>

  // From 900 points on, the menu is a column of 260 beside the examples; below that, it sits above
  // them, at most 180 high. The key on `ExamplesOf` is needed because that component calls
  // `render` just once per mount: without it, a new family or package would keep showing the old
  // examples.
  return (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider style={isWide && styles.wide}>
        <ScrollView style={isWide ? styles.side : styles.top} contentContainerStyle={styles.menu}>
          <Text typography="caption/s">Theme</Text>
          <OptionBar
            options={Object.entries(themes).map(([name, { label }]) => [name, label])}
            selected={selection.theme}
            select={theme => select({ theme })}
          />
          <Text typography="caption/s">Package</Text>
          <OptionBar
            options={family.packages.map(name => [name, name])}
            selected={selection.package}
            select={value => select({ package: value })}
          />
          <Text typography="caption/s">Component</Text>
          <OptionBar
            options={families.map(({ family }) => [family, family])}
            selected={selection.family}
            select={value => select({ family: value })}
          />
        </ScrollView>
        <ExamplesOf key={JSON.stringify(selection)} family={family} name={selection.package} theme={selection.theme} />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  wide: { flexDirection: 'row' },
  side: { flexGrow: 0, width: 260 },
  top: { flexGrow: 0, maxHeight: 180 },
  menu: { padding: 12, gap: 8 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  option: { paddingHorizontal: 8, paddingVertical: 4 }
})
