/** Uses that these building types don't have. Other types have no uses at all. */
const otherUses: Readonly<Record<string, readonly unknown[]>> = {
  FAC: ['FDIND', 'PRPB'],
  LIGHT: ['ASMB', 'KNIT', 'FDFAC', 'PROD', 'RPSR', 'CHEM']
}

/** Returns the uses that a building of this type can have. */
export function usesOf<O extends { code: unknown }>(type: string | null | undefined, uses: readonly O[]): O[] {
  const others = otherUses[type ?? '']
  return others ? uses.filter(({ code }) => !others.includes(code)) : []
}
