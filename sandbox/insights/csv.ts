/** A table as spreadsheets open it. */
export function csv(rows: Record<string, unknown>[]): string {
  const columns = Object.keys(rows[0] ?? {})
  const cell = (value: unknown) => `"${String(value ?? '').replace(/"/g, '""')}"`
  return [columns.map(cell), ...rows.map(row => columns.map(name => cell(row[name])))]
    .map(cells => cells.join(','))
    .join('\r\n')
}
