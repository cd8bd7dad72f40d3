/*
 * Renders the examples of one family in one package, inside the theme providers of three packages.
 * The family's `render` result is kept in state from the first render on, so a new `family` or
 * `name` takes effect only after a remount, which the parent forces with a key.
 */
import { type ComponentType, type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Surface, Text } from '../packages/core'
import type { Examples, PackageName } from './Examples'
import { type ThemeName, themes } from './themes'

interface ExamplesOfProps {
  family: Examples
  name: PackageName
  theme: ThemeName
}

export function ExamplesOf({ family, name, theme }: ExamplesOfProps) {
  const { providers, variant } = themes[theme]
  // Call `render` only once: it creates new components each time, which would lose their state.
  const [renderedExamples] = useState(() => family.render(name))
  const page = (
    <Surface backgroundColor="surface" style={styles.frame} testID="examples">
      <ScrollView contentContainerStyle={styles.list}>
        {Object.entries(renderedExamples).map(([title, example]) => {
          // A function is mounted as a component, so its hooks get their own state. Calling it
          // directly would run them as hooks of `ExamplesOf` instead.
          const Stateful = typeof example === 'function' ? (example as ComponentType) : undefined
          return (
            <View key={title} style={styles.example} testID={`example-${title}`}>
              <Text typography="caption/xs" color="text/active/secondary">
                {title}
              </Text>
              {Stateful ? <Stateful /> : (example as ReactNode)}
            </View>
          )
        })}
      </ScrollView>
    </Surface>
  )
  // Destructured by position, so the order has to match `providers` in the theme table. The names
  // are capitalized because JSX treats lowercase tags as built-in elements.
  const [Core, ListingCreation, Kelvaro] = providers
  // The page sits inside all three providers, whichever package is selected, and they all get the
  // same variant.
  return (
    <Core variant={variant}>
      <ListingCreation variant={variant}>
        <Kelvaro variant={variant}>{page}</Kelvaro>
      </ListingCreation>
    </Core>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  list: { padding: 16, gap: 24 },
  example: { gap: 8 }
})
