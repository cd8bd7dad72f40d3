/** Returns a CSV file. Without the byte order mark, some spreadsheets misread its encoding. */
export function csv(rows: Record<string, unknown>[]): string {
  const columns = Object.keys(rows[0] ?? {})
  const cell = (value: unknown) => `"${String(value ?? '').replace(/"/g, '""')}"`
  const table = [columns.map(cell), ...rows.map(row => columns.map(name => cell(row[name])))]
    .map(cells => cells.join(','))
    .join('\r\n')
  return `\ufeff${table}`
}
