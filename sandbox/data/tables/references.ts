/** Columns: code, English text, Thai text, and the code of the parent entry */
export type ReferenceRow = [string, string, string, string?]

/** Options for listing fields that are the same in every market. */
export const commonReferences: Record<string, ReferenceRow[]> = {
  propertyCategories: [
    ['R', 'Residential', 'ที่อยู่อาศัย'],
    ['C', 'Commercial', 'เชิงพาณิชย์']
  ],
  rentalTypes: [
    ['ENTIRE', 'Entire unit', 'ทั้งยูนิต'],
    ['ROOM', 'Room only', 'เฉพาะห้อง']
  ],
  roomTypes: [
    ['MASTER', 'Master room', 'ห้องนอนใหญ่'],
    ['COMMON', 'Common room', 'ห้องนอนเล็ก'],
    ['STUDY', 'Study', 'ห้องทำงาน']
  ],
  floorLevels: [
    ['GROUND', 'Ground floor', 'ชั้นล่าง'],
    ['LOW', 'Low floor', 'ชั้นต่ำ'],
    ['MID', 'Mid floor', 'ชั้นกลาง'],
    ['HIGH', 'High floor', 'ชั้นสูง'],
    ['PENT', 'Penthouse', 'เพนต์เฮาส์']
  ],
  tenantGenders: [
    ['ANY', 'Any gender', 'ไม่จำกัดเพศ'],
    ['F', 'Female', 'หญิง'],
    ['M', 'Male', 'ชาย']
  ],
  cookingTypes: [
    ['ALL', 'Cooking allowed', 'ทำอาหารได้'],
    ['LIGHT', 'Light cooking', 'ทำอาหารเบา ๆ ได้'],
    ['NONE', 'No cooking', 'ห้ามทำอาหาร']
  ],
  furnishings: [
    ['UNFUR', 'Unfurnished', 'ไม่มีเฟอร์นิเจอร์'],
    ['PART', 'Partially furnished', 'มีเฟอร์นิเจอร์บางส่วน'],
    ['FULL', 'Fully furnished', 'มีเฟอร์นิเจอร์ครบ']
  ],
  furnishingDetailGroups: [
    ['LIVING', 'Living room', 'ห้องนั่งเล่น'],
    ['KITCHEN', 'Kitchen', 'ห้องครัว'],
    ['BEDROOM', 'Bedroom', 'ห้องนอน'],
    ['LAUNDRY', 'Laundry', 'ซักรีด']
  ],
  furnishingDetails: [
    ['SOFA', 'Sofa', 'โซฟา', 'LIVING'],
    ['TV', 'Television', 'โทรทัศน์', 'LIVING'],
    ['DINING', 'Dining table', 'โต๊ะอาหาร', 'LIVING'],
    ['CURTAIN', 'Curtains', 'ผ้าม่าน', 'LIVING'],
    ['FRIDGE', 'Refrigerator', 'ตู้เย็น', 'KITCHEN'],
    ['HOB', 'Hob and hood', 'เตาและเครื่องดูดควัน', 'KITCHEN'],
    ['OVEN', 'Oven', 'เตาอบ', 'KITCHEN'],
    ['MICRO', 'Microwave', 'ไมโครเวฟ', 'KITCHEN'],
    ['BED', 'Bed', 'เตียง', 'BEDROOM'],
    ['WARDROBE', 'Wardrobe', 'ตู้เสื้อผ้า', 'BEDROOM'],
    ['DESK', 'Desk', 'โต๊ะทำงาน', 'BEDROOM'],
    ['WASHER', 'Washing machine', 'เครื่องซักผ้า', 'LAUNDRY'],
    ['DRYER', 'Dryer', 'เครื่องอบผ้า', 'LAUNDRY']
  ],
  unitFeatureGroups: [
    ['INDOOR', 'Indoors', 'ภายใน'],
    ['OUTDOOR', 'Outdoors', 'ภายนอก'],
    ['VIEW', 'View', 'วิว']
  ],
  unitFeatures: [
    ['ARCON', 'Air-conditioning', 'เครื่องปรับอากาศ', 'INDOOR'],
    ['HEATER', 'Water heater', 'เครื่องทำน้ำอุ่น', 'INDOOR'],
    ['BATHTUB', 'Bathtub', 'อ่างอาบน้ำ', 'INDOOR'],
    ['WALKIN', 'Walk-in wardrobe', 'ห้องแต่งตัว', 'INDOOR'],
    ['MAID', "Helper's room", 'ห้องแม่บ้าน', 'INDOOR'],
    ['RENOVATED', 'Renovated', 'ตกแต่งใหม่', 'INDOOR'],
    ['BALCONY', 'Balcony', 'ระเบียง', 'OUTDOOR'],
    ['GARDEN', 'Private garden', 'สวนส่วนตัว', 'OUTDOOR'],
    ['PRIPOOL', 'Private pool', 'สระว่ายน้ำส่วนตัว', 'OUTDOOR'],
    ['ROOFTOP', 'Roof terrace', 'ดาดฟ้า', 'OUTDOOR'],
    ['CITYVIEW', 'City view', 'วิวเมือง', 'VIEW'],
    ['POOLVIEW', 'Pool view', 'วิวสระว่ายน้ำ', 'VIEW'],
    ['GREENVIEW', 'Greenery view', 'วิวสวน', 'VIEW'],
    ['SEAVIEW', 'Sea view', 'วิวทะเล', 'VIEW']
  ],
  conditions: [
    ['NEW', 'New', 'ใหม่'],
    ['FITTED', 'Fitted', 'ตกแต่งแล้ว'],
    ['BARE', 'Bare', 'ห้องเปล่า']
  ],
  floorLoadingCategories: [
    ['LOW', 'Up to 5 kN/m²', 'ไม่เกิน 5 kN/m²'],
    ['MID', '5 to 10 kN/m²', '5 ถึง 10 kN/m²'],
    ['HIGH', 'Above 10 kN/m²', 'มากกว่า 10 kN/m²']
  ],
  electricityPhases: [
    ['1', 'Single phase', '1 เฟส'],
    ['3', 'Three phases', '3 เฟส']
  ],
  airConditioner: [
    ['24', 'Around the clock', 'ตลอด 24 ชั่วโมง'],
    ['0', 'None', 'ไม่มี'],
    ['PNTS', 'Prefer not to say', 'ไม่ระบุ']
  ],
  directions: [
    ['N', 'North', 'ทิศเหนือ'],
    ['NE', 'North-east', 'ทิศตะวันออกเฉียงเหนือ'],
    ['E', 'East', 'ทิศตะวันออก'],
    ['SE', 'South-east', 'ทิศตะวันออกเฉียงใต้'],
    ['S', 'South', 'ทิศใต้'],
    ['SW', 'South-west', 'ทิศตะวันตกเฉียงใต้'],
    ['W', 'West', 'ทิศตะวันตก'],
    ['NW', 'North-west', 'ทิศตะวันตกเฉียงเหนือ']
  ],
  tenures: [
    ['F', 'Freehold', 'กรรมสิทธิ์สมบูรณ์'],
    ['L', 'Leasehold', 'สิทธิการเช่า']
  ],
  leaseTerms: [
    ['FLEX', 'Flexible', 'ยืดหยุ่นได้'],
    ['1YR', '1 year', '1 ปี'],
    ['2YR', '2 years', '2 ปี'],
    ['3YR', '3 years', '3 ปี'],
    ['4YR', '4 years', '4 ปี'],
    ['5YR', '5 years', '5 ปี']
  ],
  // The default price type has no code.
  priceTypes: [
    ['', 'Asking price', 'ราคาเสนอ'],
    ['NEG', 'Negotiable', 'ต่อรองได้'],
    ['FROM', 'Starting from', 'ราคาเริ่มต้น']
  ],
  amenities: [
    ['POOL', 'Swimming pool', 'สระว่ายน้ำ'],
    ['GYM', 'Gym', 'ฟิตเนส'],
    ['BBQ', 'Barbecue area', 'พื้นที่บาร์บีคิว'],
    ['PLAY', 'Playground', 'สนามเด็กเล่น'],
    ['TENN', 'Tennis court', 'สนามเทนนิส'],
    ['SEC', '24-hour security', 'รักษาความปลอดภัย 24 ชั่วโมง'],
    ['PARK', 'Car park', 'ที่จอดรถ'],
    ['LIFT', 'Lift', 'ลิฟต์'],
    ['CLUB', 'Clubhouse', 'คลับเฮาส์'],
    ['GARDEN', 'Garden', 'สวนส่วนกลาง'],
    ['GATED', 'Gated and guarded', 'หมู่บ้านปิดมีรปภ.'],
    ['SURAU', 'Surau', 'ห้องละหมาด'],
    ['COWORK', 'Co-working space', 'พื้นที่ทำงานร่วม']
  ],
  unitTypes: [
    ['INTER', 'Intermediate', 'ยูนิตกลาง'],
    ['CORNER', 'Corner', 'ยูนิตมุม'],
    ['DUPLEX', 'Duplex', 'ดูเพล็กซ์'],
    ['PENT', 'Penthouse', 'เพนต์เฮาส์'],
    ['STUDIO', 'Studio', 'สตูดิโอ']
  ]
}

/** Options for listing fields in Singapore, in addition to `commonReferences`. */
export const singaporeReferences: Record<string, ReferenceRow[]> = {
  hdbTypes: [
    ['2R', '2-room flat', ''],
    ['3R', '3-room flat', ''],
    ['4R', '4-room flat', ''],
    ['5R', '5-room flat', ''],
    ['EA', 'Executive apartment', ''],
    ['EM', 'Executive maisonette', '']
  ],
  sellerResidencies: [
    ['SC', 'Singapore citizen', ''],
    ['SPR', 'Singapore permanent resident', '']
  ],
  sellerEthnicities: [
    ['CH', 'Chinese', ''],
    ['ML', 'Malay', ''],
    ['IN', 'Indian and others', '']
  ],
  propertyUses: [
    ['PROD', 'Production', ''],
    ['ASMB', 'Assembly', ''],
    ['RPSR', 'Repair and servicing', ''],
    ['FDFAC', 'Food production', ''],
    ['CHEM', 'Chemical storage', ''],
    ['KNIT', 'Garments and textiles', ''],
    ['PRPB', 'Printing and publishing', ''],
    ['FDIND', 'Light food industry', ''],
    ['STOR', 'Storage', ''],
    ['ECOM', 'E-commerce', '']
  ]
}

/** Options for listing fields in Malaysia, in addition to `commonReferences`. */
export const malaysiaReferences: Record<string, ReferenceRow[]> = {
  titleTypes: [
    ['I', 'Individual', ''],
    ['S', 'Strata', ''],
    ['M', 'Master', '']
  ],
  landTitleTypes: [
    ['R', 'Residential', ''],
    ['C', 'Commercial', ''],
    ['I', 'Industrial', ''],
    ['A', 'Agricultural', '']
  ]
}

/** Property types without a project, mostly land. */
export const landTypes: Record<'sg' | 'my' | 'th', ReferenceRow[]> = {
  sg: [
    ['RLAND', 'Residential land', '', 'L'],
    ['CLAND', 'Commercial land', '', 'C'],
    ['FAC', 'Factory', '', 'C'],
    ['LIGHT', 'Light industrial', '', 'C']
  ],
  my: [
    ['BLAND', 'Bungalow land', '', 'L'],
    ['RLAND', 'Residential land', '', 'L'],
    ['CLAND', 'Commercial land', '', 'C'],
    ['ILAND', 'Industrial land', '', 'C'],
    ['ALAND', 'Agricultural land', '', 'C']
  ],
  th: [['LAND', 'Land', 'ที่ดิน', 'L']]
}

export const propertyGroups: Record<'sg' | 'my' | 'th', ReferenceRow[]> = {
  sg: [
    ['N', 'Condominium', '', 'R'],
    ['H', 'HDB', '', 'R'],
    ['L', 'Landed', '', 'R'],
    ['C', 'Commercial', '', 'C']
  ],
  my: [
    ['N', 'Apartment / Condominium', '', 'R'],
    ['L', 'Landed house', '', 'R'],
    ['C', 'Commercial', '', 'C']
  ],
  th: [
    ['N', 'Condo', 'คอนโด', 'R'],
    ['L', 'House', 'บ้าน', 'R'],
    ['C', 'Commercial', 'อาคารพาณิชย์', 'C']
  ]
}

/** Units of area. The first is the default. */
export const areaUnits: Record<'sg' | 'my' | 'th', { floorareaUnits: ReferenceRow[]; landareaUnits: ReferenceRow[] }> =
  {
    sg: { floorareaUnits: [['sqft', 'sqft', '']], landareaUnits: [['sqft', 'sqft', '']] },
    my: {
      floorareaUnits: [['sqft', 'sq. ft.', '']],
      landareaUnits: [
        ['sqft', 'sq. ft.', ''],
        ['acre', 'acres', ''],
        ['hectare', 'hectares', '']
      ]
    },
    th: {
      floorareaUnits: [['sqm', 'sqm', 'ตร.ม.']],
      landareaUnits: [
        ['sqw', 'sq. wah', 'ตร.ว.'],
        ['ngaan', 'ngaan', 'งาน'],
        ['rai', 'rai', 'ไร่']
      ]
    }
  }

const sale: ReferenceRow = ['SALE', 'For sale', 'ขาย']
const rent: ReferenceRow = ['RENT', 'For rent', 'ให้เช่า']

export const listingTypes: Record<'sg' | 'my' | 'th', ReferenceRow[]> = {
  sg: [sale, rent],
  my: [sale, rent],
  th: [sale, rent, ['OPT', 'Rent with option to buy', 'เช่าซื้อ']]
}
