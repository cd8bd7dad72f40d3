import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import { withGlobalFlag } from '@vimble/text/splitByPattern'
import { Children, type ReactNode } from 'react'
import { Text, type TextProps } from 'react-native'
import type { ParsePattern } from '../../base/contexts/ParsePattern'

export interface ParsedTextProps extends TextProps {
  parse?: ParsePattern[]
}

interface Passage {
  text: string
  found?: { parsePattern: ParsePattern; groups: RegExpExecArray }
}

/** Splits passages at the matches of a pattern. Passages that an earlier pattern has matched aren't split again. */
function splitPassages(passages: Passage[], parsePattern: ParsePattern): Passage[] {
  const pattern = withGlobalFlag(parsePattern.pattern)
  return passages.flatMap(passage => {
    if (passage.found) return [passage]
    const parts: Passage[] = []
    let end = 0
    for (const groups of passage.text.matchAll(pattern)) {
      if (!groups[0]) continue
      if (groups.index > end) parts.push({ text: passage.text.slice(end, groups.index) })
      parts.push({ text: groups[0], found: { parsePattern, groups } })
      end = groups.index + groups[0].length
    }
    if (end < passage.text.length) parts.push({ text: passage.text.slice(end) })
    return parts
  })
}

function renderPassages(text: string, patterns: ParsePattern[]): ReactNode {
  return patterns.reduce(splitPassages, [{ text }]).map(({ text, found }, index) => {
    if (!found) return text
    const { style, renderText, onPress, onLongPress } = found.parsePattern
    return (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: passages have no ID, and keep their order
        key={index}
        {...(onPress && inlineButtonProps)}
        style={style}
        onPress={onPress && (() => onPress(text))}
        onLongPress={onLongPress && (() => onLongPress(text))}
      >
        {renderText ? renderText(text, found.groups) : text}
      </Text>
    )
  })
}

/** Text in which the matches of a pattern can have their own style, text and press handler. */
export function ParsedText({ parse = [], children, ...rest }: ParsedTextProps) {
  return (
    <Text {...rest}>
      {Children.map(children, child => (typeof child === 'string' ? renderPassages(child, parse) : child))}
    </Text>
  )
}
