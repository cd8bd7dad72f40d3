import { Children, isValidElement, type ReactElement, type ReactNode } from 'react'

/** Groups elements into rows of `numColumns`, and skips all other children. */
export function mapChildsPerColumns(children: ReactNode, numColumns = 2): ReactElement[][] {
  const rows: ReactElement[][] = [[]]
  for (const child of Children.toArray(children)) {
    if (!isValidElement(child)) continue
    const last = rows.at(-1)!
    if (last.length < numColumns) last.push(child)
    else rows.push([child])
  }
  return rows
}
