/*
 * Draws 500 buttons of one kind at a time and times each drawing from the start of the component's
 * render until the browser has laid it out. `render` stores its promise's resolver in `finish` and
 * then changes the state through `show`, which `Page` publishes whenever it renders; the layout
 * effect of `Page` resolves the promise with the elapsed time. Both are shared variables, so the
 * page must be mounted before the first call, and calls must not overlap.
 */
import { Button } from '@vimble/packages/core/Button'
import { Vimble } from '@vimble/theme/Vimble'
import { registerRootComponent } from 'expo'
import { type ReactNode, useLayoutEffect, useState } from 'react'
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { median } from './median'

// Compares 500 buttons of the design system with 500 minimal ones that look and work the same.
const { color, typography, spacing } = Vimble.create()
const press = () => undefined

const bare = StyleSheet.create({
  button: {
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing('x1'),
    minWidth: 48,
    height: 48,
    paddingHorizontal: spacing('x6'),
    paddingVertical: spacing('x3'),
    backgroundColor: color('fill/active/primary'),
    borderColor: color('border/active/quaternary'),
    borderWidth: 1,
    borderRadius: 100,
    boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 4, color: '#282C2E33' }]
  },
  label: {
    ...(typography('label/m') as TextStyle),
    color: color('text/static/primary'),
    textAlign: 'center',
    display: 'flex',
    alignItems: 'center'
  }
})

const kinds: Record<string, (index: number) => ReactNode> = {
  ours: index => (
    <Button key={index} onPress={press}>
      <Button.Text>Save</Button.Text>
    </Button>
  ),
  bare: index => (
    <Pressable key={index} role="button" onPress={press} style={bare.button}>
      <Text selectable={false} style={bare.label}>
        Save
      </Text>
    </Pressable>
  )
}

let show: (kind: string) => void
let finish: (milliseconds: number) => void

function Page() {
  const [kind, setKind] = useState('')
  show = setKind
  const start = performance.now()
  // Has no dependency list, so it runs after each render of the page. At the first mount nobody
  // waits yet and `finish` is unset, hence the `?.`.
  useLayoutEffect(() => {
    // Reading the size forces the browser to lay out the page.
    document.body.getBoundingClientRect()
    finish?.(performance.now() - start)
  })
  return <View>{kind && Array.from({ length: 500 }, (_, index) => kinds[kind]?.(index))}</View>
}

/**
 * `kind` must differ from the one on show. React skips an update to an equal state, and the
 * promise would then never resolve.
 */
function render(kind: string) {
  return new Promise<number>(resolve => {
    finish = resolve
    show(kind)
  })
}

async function measureButtons(runs: number) {
  const times = { ours: [] as number[], bare: [] as number[] }
  // The first runs only warm the page up.
  for (let run = -10; run < runs; run++) {
    for (const kind of ['ours', 'bare'] as const) {
      const time = await render(kind)
      if (run >= 0) times[kind].push(time)
      // Empties the page, so the next kind mounts from nothing instead of updating what is there.
      // This time isn't recorded.
      await render('')
    }
  }
  return { ratio: median(times.ours) / median(times.bare) }
}

Object.assign(window, { measureButtons })
registerRootComponent(Page)
