import { createContext, useCallback, useContext, useEffect, useMemo, useState } from 'react'
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'
import {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming
} from 'react-native-reanimated'
import type { Foundation } from '../foundation/createFoundation'
import { useChoiceKeys } from '../selection/controlKeys'
import { createBlendedText } from '../text/createBlendedText'

export interface Selection {
  /** If there is no tab with this ID, none is selected. */
  selectedTabId: string
  /** Called with the ID of the pressed tab. To select the tab, the screen has to pass its ID as `selectedTabId`. */
  onChange: (id: string) => void
  /** "label-focused" puts the icon next to the label. Any other value puts it above. */
  variant?: 'label-focused' | (string & {})
}

/** State that a tab bar shares with its tabs. */
interface TabsState extends Required<Selection> {
  registerTab: (id: string, layout: LayoutRectangle) => void
  /** Position of each tab by ID. Changed in place, so that measuring the tabs doesn't cause a render. */
  tabsPosition: Map<string, LayoutRectangle>
  /** Position of the selected tab's indicator. The width is 0 until the tab has been measured. */
  indicator: Record<'x' | 'width', SharedValue<number>>
}

const timing = { duration: 250 }

/** Creates the context and hooks that a design package's tabs and tab bars share. */
export function createTabsBase(foundation: Foundation) {
  const TabsContext = createContext<TabsState | undefined>(undefined)

  function useTabs() {
    const tabs = useContext(TabsContext)
    if (!tabs) throw new Error('useTabs must be used within a <Tabs> component.')
    return tabs
  }

  /** Returns the state that a tab bar provides to its tabs. `show` scrolls to a tab. */
  function useTabStrip(
    { selectedTabId, onChange, variant = 'label-focused' }: Selection,
    show?: (layout: LayoutRectangle) => void
  ) {
    const [tabsPosition] = useState(() => new Map<string, LayoutRectangle>())
    const x = useSharedValue(0)
    const width = useSharedValue(0)

    const registerTab = useCallback(
      (id: string, layout: LayoutRectangle) => {
        tabsPosition.set(id, layout)
        if (id !== selectedTabId) return
        x.value = layout.x
        width.value = layout.width
        show?.(layout)
      },
      [tabsPosition, selectedTabId, x, width, show]
    )

    const showSelected = useCallback(() => {
      const layout = tabsPosition.get(selectedTabId)
      if (layout) show?.(layout)
    }, [tabsPosition, selectedTabId, show])

    useEffect(() => {
      const layout = tabsPosition.get(selectedTabId)
      if (!layout) return
      const isPlaced = width.value > 0
      x.value = isPlaced ? withTiming(layout.x, timing) : layout.x
      width.value = isPlaced ? withTiming(layout.width, timing) : layout.width
      showSelected()
    }, [tabsPosition, selectedTabId, x, width, showSelected])

    const state = useMemo<TabsState>(
      () => ({ selectedTabId, variant, onChange, registerTab, tabsPosition, indicator: { x, width } }),
      [selectedTabId, variant, onChange, registerTab, tabsPosition, x, width]
    )
    return { state, showSelected }
  }

  /** Returns a tab's state: whether it is selected, its animated styles, and the props for its pressable. */
  function useTab(id: string) {
    const { selectedTabId, onChange, registerTab, indicator } = useTabs()
    const isSelected = id === selectedTabId
    const ownX = useSharedValue(0)
    const progress = useDerivedValue<number>(() => withTiming(isSelected ? 1 : 0, timing))
    const indicatorStyle = useAnimatedStyle(() => {
      const isPlaced = indicator.width.value > 0
      return {
        opacity: progress.value,
        width: isPlaced ? indicator.width.value : '100%',
        transform: [{ translateX: isPlaced ? indicator.x.value - ownX.value : 0 }]
      }
    })
    const pressable = {
      role: 'tab',
      'aria-selected': isSelected,
      ...useChoiceKeys(),
      onPress: () => onChange(id),
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        ownX.value = layout.x
        registerTab(id, layout)
      }
    } as const
    return { isSelected, progress, indicatorStyle, pressable }
  }

  return { ...foundation, BlendedText: createBlendedText(foundation), TabsContext, useTabs, useTabStrip, useTab }
}

export type TabsBase = ReturnType<typeof createTabsBase>
