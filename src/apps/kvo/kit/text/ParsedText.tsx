import { asButtonInText } from '@vimble/foundation/asButtonInText'
import { everyMatch } from '@vimble/text/cutBy'
import { Children, type ReactNode } from 'react'
import { Text, type TextProps } from 'react-native'
import type { ParsePattern } from '../../base/contexts/ParsePattern'

export interface ParsedTextProps extends TextProps {
  parse?: ParsePattern[]
}

interface Passage {
  text: string
  found?: { by: ParsePattern; groups: RegExpExecArray }
}

/** Cuts what a pattern finds out of the passages that no earlier pattern has taken. */
function cut(passages: Passage[], by: ParsePattern): Passage[] {
  const pattern = everyMatch(by.pattern)
  return passages.flatMap(passage => {
    if (passage.found) return [passage]
    const parts: Passage[] = []
    let end = 0
    for (const groups of passage.text.matchAll(pattern)) {
      if (!groups[0]) continue
      if (groups.index > end) parts.push({ text: passage.text.slice(end, groups.index) })
      parts.push({ text: groups[0], found: { by, groups } })
      end = groups.index + groups[0].length
    }
    if (end < passage.text.length) parts.push({ text: passage.text.slice(end) })
    return parts
  })
}

function draw(text: string, patterns: ParsePattern[]): ReactNode {
  return patterns.reduce(cut, [{ text }]).map(({ text, found }, index) => {
    if (!found) return text
    const { style, renderText, onPress, onLongPress } = found.by
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: passages have nothing but their order
        key={index}
        {...(onPress && asButtonInText)}
        style={style}
        onPress={onPress && (() => onPress(text))}
        onLongPress={onLongPress && (() => onLongPress(text))}
      >
        {renderText ? renderText(text, found.groups) : text}
      </Text>
    )
  })
}

/** Text in which the passages that a pattern finds have a style, a text or a press of their own. */
export function ParsedText({ parse = [], children, ...rest }: ParsedTextProps) {
  return (
    <Text {...rest}>{Children.map(children, child => (typeof child === 'string' ? draw(child, parse) : child))}</Text>
  )
}
