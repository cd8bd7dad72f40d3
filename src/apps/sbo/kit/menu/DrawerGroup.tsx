import { type PropsWithChildren, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import type { GlyphName } from '../icons/GlyphName'
import { DrawerItem } from './DrawerItem'

interface DrawerGroupProps {
  title: string
  iconStart: GlyphName
}

/** A row of the side menu that expands to show its children. */
export function DrawerGroup({ title, iconStart, children }: PropsWithChildren<DrawerGroupProps>) {
  const [expanded, setExpanded] = useState(false)
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setExpanded(!expanded)
  }
  return (
    <>
      <DrawerItem
        title={title}
        iconStart={iconStart}
        iconEnd={expanded ? 'chevron_up' : 'chevron_down'}
        expanded={expanded}
        onPress={toggle}
      />
      {expanded ? children : null}
    </>
  )
}
