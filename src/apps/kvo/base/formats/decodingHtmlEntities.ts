const named: Partial<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bull: '•',
  middot: '·',
  hellip: '…',
  deg: '°',
  sup2: '²',
  frac12: '½',
  times: '×',
  copy: '©',
  reg: '®',
  trade: '™',
  eacute: 'é'
}

const characterOf = (code: number) => (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined)

/** Decodes each entity once, so "&amp;lt;" becomes "&lt;". Unknown entities stay. */
export const decodingHtmlEntities = (text: string | null | undefined): string =>
  (text ?? '').replace(
    /&(?:#x([\da-f]+)|#(\d+)|([a-z]+\d*));/gi,
    (entity, hex?: string, decimal?: string, name = '') => {
      if (hex) return characterOf(Number.parseInt(hex, 16)) ?? entity
      if (decimal) return characterOf(Number(decimal)) ?? entity
      return named[name] ?? entity
    }
  )
