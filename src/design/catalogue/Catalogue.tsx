import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Surface, Text } from '../packages/core'
import type { Examples, PackageName } from './Examples'
import { ExamplesOf } from './ExamplesOf'
import { type ThemeName, themes } from './themes'

/** Reads the selection from the URL, so that a screenshot of any page can be taken. */
function readChoice(families: Examples[]) {
  const query = new URLSearchParams(window.location.search)
  const family = families.find(({ family }) => family === query.get('family')) ?? families[0]
  const theme = (query.get('theme') ?? 'light') as ThemeName
  const name = query.get('package') as PackageName
  return {
    family: family?.family ?? '',
    theme: theme in themes ? theme : ('light' as const),
    package: family?.packages.includes(name) ? name : (family?.packages[0] ?? 'core')
  }
}

interface ChoiceProps {
  options: readonly (readonly [value: string, label: string])[]
  chosen: string
  choose: (value: string) => void
}

function Choice({ options, chosen, choose }: ChoiceProps) {
  return (
    <View style={styles.choice}>
      {options.map(([value, label]) => (
        <Surface.Pressable
          key={value}
          role="tab"
          aria-selected={value === chosen}
          borderRadius="small"
          backgroundColor={value === chosen ? 'fill/static/secondary' : undefined}
          style={styles.option}
          onPress={() => choose(value)}
        >
          <Text typography="label/xs" color={value === chosen ? 'text/static/primary' : 'text/active/primary'}>
            {label}
          </Text>
        </Surface.Pressable>
      ))}
    </View>
  )
}

export function Catalogue({ families }: { families: Examples[] }) {
  const [choice, setChoice] = useState(() => readChoice(families))
  const isWide = useWindowDimensions().width >= 900

  useEffect(() => {
    const follow = () => setChoice(readChoice(families))
    window.addEventListener('popstate', follow)
    return () => window.removeEventListener('popstate', follow)
  }, [families])

  const choose = (part: Partial<Record<keyof typeof choice, string>>) => {
    window.history.pushState(null, '', `?${new URLSearchParams({ ...choice, ...part })}`)
    setChoice(readChoice(families))
  }
  const family = families.find(({ family }) => family === choice.family)
  if (!family) return <Text>No component has examples yet.</Text>

  return (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider style={isWide && styles.wide}>
        <ScrollView style={isWide ? styles.side : styles.top} contentContainerStyle={styles.menu}>
          <Text typography="caption/s">Theme</Text>
          <Choice
            options={Object.entries(themes).map(([name, { label }]) => [name, label])}
            chosen={choice.theme}
            choose={theme => choose({ theme })}
          />
          <Text typography="caption/s">Package</Text>
          <Choice
            options={family.packages.map(name => [name, name])}
            chosen={choice.package}
            choose={value => choose({ package: value })}
          />
          <Text typography="caption/s">Component</Text>
          <Choice
            options={families.map(({ family }) => [family, family])}
            chosen={choice.family}
            choose={value => choose({ family: value })}
          />
        </ScrollView>
        <ExamplesOf key={JSON.stringify(choice)} family={family} name={choice.package} theme={choice.theme} />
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
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  option: { paddingHorizontal: 8, paddingVertical: 4 }
})
