/** Property uses that aren't available, by property type. Types that are missing here have no uses at all. */
const excludedUses: Readonly<Record<string, readonly unknown[]>> = {
  FAC: ['FDIND', 'PRPB'],
  LIGHT: ['ASMB', 'KNIT', 'FDFAC', 'PROD', 'RPSR', 'CHEM']
}

/** Returns the uses that a property of this type can have. */
export function usesOf<O extends { code: unknown }>(type: string | null | undefined, uses: readonly O[]): O[] {
  const excluded = excludedUses[type ?? '']
  return excluded ? uses.filter(({ code }) => !excluded.includes(code)) : []
}
