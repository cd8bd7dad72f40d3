/** Uses that this kind of building does not have; the others have none at all. */
const otherUses: Readonly<Record<string, readonly unknown[]>> = {
  FAC: ['FDIND', 'PRPB'],
  LIGHT: ['ASMB', 'KNIT', 'FDFAC', 'PROD', 'RPSR', 'CHEM']
}

/** What a building of this type may be used for. */
export function usesOf<O extends { code: unknown }>(type: string | null | undefined, uses: readonly O[]): O[] {
  const others = otherUses[type ?? '']
  return others ? uses.filter(({ code }) => !others.includes(code)) : []
}
