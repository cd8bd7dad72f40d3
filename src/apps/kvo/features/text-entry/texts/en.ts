export const en = { 'common.save': 'Save', 'text_entry.count': '{count} of {limit} characters' } as const
