export interface DistrictGroup {
  /** Range of postal districts, such as "D01-08". */
  id: string
  name: string
  code: string
}

/** Groups of Singapore's postal districts. Other markets have none. */
export const regions: readonly DistrictGroup[] = [
  { id: 'D01-08', name: 'City & South West (D01-08)', code: 'A' },
  { id: 'D09-10', name: 'Orchard / Holland (D09-10)', code: 'B' },
  { id: 'D11-12', name: 'Newton / Bt. Timah (D11-12)', code: 'C' },
  { id: 'D12-14', name: 'Balestier / Geylang (D12-14)', code: 'D' },
  { id: 'D15-16', name: 'East Coast (D15-16)', code: 'E' },
  { id: 'D17-18', name: 'Changi / Pasir Ris (D17-18)', code: 'F' },
  { id: 'D19-20', name: 'Serangoon / Thomson (D19-20)', code: 'G' },
  { id: 'D22-24', name: 'West (D22-24)', code: 'H' },
  { id: 'D25-28', name: 'North (D25-28)', code: 'I' }
]

export const getSelectedRegionFromCode = (code?: string): DistrictGroup | undefined =>
  regions.find(region => region.code === code)
