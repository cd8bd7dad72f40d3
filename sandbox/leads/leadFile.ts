import { crc32 } from 'node:zlib'
import type { Lead } from '../data/types'

const columns = ['Name', 'Mobile', 'E-mail', 'Listing', 'Wants', 'Received'] as const

const cellsOf = (lead: Lead) =>
  [lead.name, lead.phone, lead.email, lead.listingId, lead.intent, lead.created].map(value => String(value ?? ''))

/** Returns leads as CSV. The byte order mark makes spreadsheets recognize the encoding. */
export function csvOf(leads: Lead[]): Buffer {
  const quote = (cell: string) => `"${cell.replaceAll('"', '""')}"`
  const lines = [[...columns], ...leads.map(cellsOf)].map(cells => cells.map(quote).join(','))
  return Buffer.from(`\uFEFF${lines.join('\r\n')}\r\n`)
}

const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
const main = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main'
const relations = 'http://schemas.openxmlformats.org/package/2006/relationships'
const office = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships'
const spreadsheet = 'application/vnd.openxmlformats-officedocument.spreadsheetml'

/** Returns the leads as a minimal spreadsheet file, with the same columns as the CSV. */
export function xlsxOf(leads: Lead[]): Buffer {
  const rows = [[...columns], ...leads.map(cellsOf)].map(
    cells => `<row>${cells.map(cell => `<c t="inlineStr"><is><t>${escaped(cell)}</t></is></c>`).join('')}</row>`
  )
  return zip({
    '[Content_Types].xml': `<Types xmlns="http://schemas.openxmlformats.org/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${spreadsheet}.sheet.main+xml"/><Override PartName="/xl/sheet.xml" ContentType="${spreadsheet}.worksheet+xml"/></Types>`,
    '_rels/.rels': `<Relationships xmlns="${relations}"><Relationship Id="r1" Type="${office}/officeDocument" Target="xl/workbook.xml"/></Relationships>`,
    'xl/workbook.xml': `<workbook xmlns="${main}" xmlns:r="${office}"><sheets><sheet name="Leads" sheetId="1" r:id="r1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': `<Relationships xmlns="${relations}"><Relationship Id="r1" Type="${office}/worksheet" Target="sheet.xml"/></Relationships>`,
    'xl/sheet.xml': `<worksheet xmlns="${main}"><sheetData>${rows.join('')}</sheetData></worksheet>`
  })
}

/** Creates a ZIP file without compression. */
function zip(files: Record<string, string>): Buffer {
  const entries: Buffer[] = []
  const directory: Buffer[] = []
  let offset = 0
  for (const [path, text] of Object.entries(files)) {
    const [name, content] = [Buffer.from(path), Buffer.from(text)]
    const fileInfo = Buffer.alloc(26)
    fileInfo.writeUInt16LE(20, 0)
    fileInfo.writeUInt16LE(0x21, 8)
    fileInfo.writeUInt32LE(crc32(content), 10)
    fileInfo.writeUInt32LE(content.length, 14)
    fileInfo.writeUInt32LE(content.length, 18)
    fileInfo.writeUInt16LE(name.length, 22)
    const offsetField = Buffer.alloc(14)
    offsetField.writeUInt32LE(offset, 10)
    directory.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), fileInfo, offsetField, name)
    const entry = Buffer.concat([Buffer.from('PK\x03\x04'), fileInfo, name, content])
    entries.push(entry)
    offset += entry.length
  }
  const index = Buffer.concat(directory)
  const end = Buffer.alloc(18)
  end.writeUInt16LE(entries.length, 4)
  end.writeUInt16LE(entries.length, 6)
  end.writeUInt32LE(index.length, 8)
  end.writeUInt32LE(offset, 12)
  return Buffer.concat([...entries, index, Buffer.from('PK\x05\x06'), end])
}
