import type { CountryTables } from './CountryTables'

const condoFacilities = ['POOL', 'GYM', 'BBQ', 'PLAY', 'TENN', 'SEC', 'PARK']

export const singapore: CountryTables = {
  firstProjectId: 1001,
  firstListingId: 24100001,
  places: [
    ['central', 'region', 'Central Region', 1.2966, 103.8285, 2300],
    ['east', 'region', 'East Region', 1.345, 103.94, 1600],
    ['north', 'region', 'North Region', 1.42, 103.81, 1350],
    ['north-east', 'region', 'North-East Region', 1.382, 103.88, 1550],
    ['west', 'region', 'West Region', 1.345, 103.73, 1600],
    ['D01', 'district', 'Boat Quay / Raffles Place / Marina', 1.2806, 103.8536, 2600, 'central'],
    ['D02', 'district', 'Chinatown / Tanjong Pagar', 1.2765, 103.8431, 2400, 'central'],
    ['D03', 'district', 'Alexandra / Commonwealth', 1.2944, 103.8061, 2150, 'central'],
    ['D04', 'district', 'Harbourfront / Telok Blangah', 1.2653, 103.8203, 1950, 'central'],
    ['D05', 'district', 'Buona Vista / West Coast / Clementi', 1.3074, 103.772, 1850, 'west'],
    ['D06', 'district', 'City Hall / Clarke Quay', 1.2912, 103.8498, 2500, 'central'],
    ['D07', 'district', 'Beach Road / Bugis / Rochor', 1.3009, 103.8558, 2300, 'central'],
    ['D08', 'district', 'Farrer Park / Serangoon Road', 1.312, 103.8545, 1950, 'central'],
    ['D09', 'district', 'Orchard / River Valley', 1.3004, 103.8365, 2750, 'central'],
    ['D10', 'district', 'Tanglin / Holland', 1.3123, 103.8076, 2550, 'central'],
    ['D11', 'district', 'Newton / Novena', 1.3214, 103.8388, 2400, 'central'],
    ['D12', 'district', 'Balestier / Toa Payoh', 1.3266, 103.8542, 1850, 'central'],
    ['D13', 'district', 'Macpherson / Potong Pasir', 1.3315, 103.8731, 1800, 'central'],
    ['D14', 'district', 'Eunos / Geylang / Paya Lebar', 1.3177, 103.8928, 1700, 'central'],
    ['D15', 'district', 'East Coast / Marine Parade', 1.3057, 103.9055, 2050, 'east'],
    ['D16', 'district', 'Bedok / Upper East Coast', 1.3208, 103.9349, 1650, 'east'],
    ['D17', 'district', 'Changi Airport / Changi Village', 1.3574, 103.9676, 1350, 'east'],
    ['D18', 'district', 'Pasir Ris / Tampines', 1.3604, 103.9497, 1500, 'east'],
    ['D19', 'district', 'Hougang / Punggol / Sengkang', 1.3836, 103.8968, 1550, 'north-east'],
    ['D20', 'district', 'Ang Mo Kio / Bishan / Thomson', 1.3603, 103.8417, 1800, 'north-east'],
    ['D21', 'district', 'Clementi Park / Upper Bukit Timah', 1.3441, 103.7691, 1850, 'west'],
    ['D22', 'district', 'Boon Lay / Jurong / Tuas', 1.3388, 103.7097, 1550, 'west'],
    ['D23', 'district', 'Bukit Batok / Bukit Panjang / Choa Chu Kang', 1.3765, 103.7557, 1450, 'west'],
    ['D24', 'district', 'Lim Chu Kang / Tengah', 1.3741, 103.7159, 1400, 'west'],
    ['D25', 'district', 'Admiralty / Woodlands', 1.4393, 103.7886, 1300, 'north'],
    ['D26', 'district', 'Mandai / Upper Thomson', 1.394, 103.8193, 1650, 'north'],
    ['D27', 'district', 'Sembawang / Yishun', 1.4326, 103.8322, 1400, 'north'],
    ['D28', 'district', 'Seletar / Yio Chu Kang', 1.3953, 103.8679, 1500, 'north-east'],
    ['HDB-AMK', 'estate', 'Ang Mo Kio', 1.3691, 103.8454, 640, 'D20'],
    ['HDB-BED', 'estate', 'Bedok', 1.3236, 103.9273, 570, 'D16'],
    ['HDB-BIS', 'estate', 'Bishan', 1.3526, 103.8352, 720, 'D20'],
    ['HDB-BBT', 'estate', 'Bukit Batok', 1.359, 103.7637, 560, 'D23'],
    ['HDB-BMR', 'estate', 'Bukit Merah', 1.2819, 103.8239, 800, 'D03'],
    ['HDB-BPJ', 'estate', 'Bukit Panjang', 1.3774, 103.7719, 540, 'D23'],
    ['HDB-CCK', 'estate', 'Choa Chu Kang', 1.384, 103.747, 510, 'D23'],
    ['HDB-CLE', 'estate', 'Clementi', 1.3162, 103.7649, 700, 'D05'],
    ['HDB-GEY', 'estate', 'Geylang', 1.3201, 103.8918, 630, 'D14'],
    ['HDB-HOU', 'estate', 'Hougang', 1.3612, 103.8863, 560, 'D19'],
    ['HDB-JEA', 'estate', 'Jurong East', 1.3329, 103.7436, 540, 'D22'],
    ['HDB-JWE', 'estate', 'Jurong West', 1.3404, 103.709, 500, 'D22'],
    ['HDB-KWN', 'estate', 'Kallang / Whampoa', 1.3242, 103.8575, 730, 'D12'],
    ['HDB-MPR', 'estate', 'Marine Parade', 1.302, 103.9073, 680, 'D15'],
    ['HDB-PAS', 'estate', 'Pasir Ris', 1.3721, 103.9474, 520, 'D18'],
    ['HDB-PUN', 'estate', 'Punggol', 1.3984, 103.9072, 580, 'D19'],
    ['HDB-QUE', 'estate', 'Queenstown', 1.2942, 103.7861, 850, 'D03'],
    ['HDB-SEM', 'estate', 'Sembawang', 1.4491, 103.8185, 520, 'D27'],
    ['HDB-SEN', 'estate', 'Sengkang', 1.3868, 103.8914, 560, 'D19'],
    ['HDB-SER', 'estate', 'Serangoon', 1.3554, 103.8679, 600, 'D19'],
    ['HDB-TAM', 'estate', 'Tampines', 1.3496, 103.9568, 580, 'D18'],
    ['HDB-TEN', 'estate', 'Tengah', 1.374, 103.716, 560, 'D24'],
    ['HDB-TPY', 'estate', 'Toa Payoh', 1.3343, 103.8563, 740, 'D12'],
    ['HDB-WOO', 'estate', 'Woodlands', 1.4382, 103.789, 500, 'D25'],
    ['HDB-YIS', 'estate', 'Yishun', 1.4304, 103.8354, 520, 'D27']
  ],
  propertyTypes: {
    CONDO: {
      group: 'N',
      name: 'Condominium',
      tenure: 'LEASE99',
      priceFactor: 1,
      facilities: condoFacilities,
      units: [
        ['1 Bedroom', 1, 1, 484],
        ['2 Bedroom', 2, 2, 721],
        ['3 Bedroom', 3, 2, 1044],
        ['4 Bedroom Premium', 4, 3, 1421]
      ]
    },
    APT: {
      group: 'N',
      name: 'Apartment',
      tenure: 'FREEHOLD',
      priceFactor: 1.05,
      facilities: ['POOL', 'GYM', 'SEC', 'PARK'],
      units: [
        ['1 + Study', 1, 1, 517],
        ['2 Bedroom', 2, 2, 775],
        ['3 Bedroom', 3, 3, 1130]
      ]
    },
    EXCON: {
      group: 'N',
      name: 'Executive Condominium',
      tenure: 'LEASE99',
      priceFactor: 0.85,
      facilities: condoFacilities,
      units: [
        ['3 Bedroom', 3, 2, 947],
        ['4 Bedroom', 4, 3, 1184]
      ]
    },
    HDB: {
      group: 'H',
      name: 'HDB Apartment',
      tenure: 'LEASE99',
      priceFactor: 1,
      facilities: [],
      units: [
        ['3 Room', 2, 2, 732],
        ['4 Room', 3, 2, 1001],
        ['5 Room', 3, 2, 1216],
        ['Executive', 4, 3, 1539]
      ]
    },
    TERRA: {
      group: 'L',
      name: 'Terraced House',
      tenure: 'FREEHOLD',
      priceFactor: 0.95,
      facilities: ['PARK'],
      units: [
        ['Intermediate', 4, 4, 2260],
        ['Corner', 5, 5, 3010]
      ]
    },
    SEMI: {
      group: 'L',
      name: 'Semi-Detached House',
      tenure: 'FREEHOLD',
      priceFactor: 1,
      facilities: ['PARK', 'GARDEN'],
      units: [['Semi-Detached', 5, 5, 3550]]
    },
    OFF: {
      group: 'C',
      name: 'Office',
      tenure: 'LEASE99',
      priceFactor: 1.1,
      facilities: ['LIFT', 'SEC', 'PARK'],
      units: [
        ['Small office', 0, 1, 680],
        ['Half floor', 0, 2, 2750]
      ]
    },
    SHOP: {
      group: 'C',
      name: 'Retail',
      tenure: 'LEASE99',
      priceFactor: 1.5,
      facilities: ['LIFT', 'PARK'],
      units: [['Shop unit', 0, 1, 430]]
    }
  },
  blocks: {
    'Marlowe Quays': [
      ['10', '018973'],
      ['12', '018974']
    ],
    'Alder Crest': [['65', '149553']]
  },
  moreUnits: { 'Hillview Solis': [['Studio', 0, 1, 398]] },
  projects: [
    ['Marlowe Quays', 'CONDO', 'D01', 'Marlowe Quay', '8', '018972', 2018, 42, 428, 'Straitsview Land'],
    ['The Lantern Residences', 'APT', 'D02', 'Lantern Street', '21', '079119', 2016, 28, 196, 'Tembusu Homes'],
    ['Alder Crest', 'CONDO', 'D03', 'Alder Crescent', '63', '149552', 2021, 38, 620, 'Straitsview Land'],
    ['Harbour Saga', 'CONDO', 'D04', 'Saga Link', '12', '099451', 2013, 24, 406, 'Merbau Properties'],
    ['Clementine Grove', 'CONDO', 'D05', 'Clementine Walk', '35', '129862', 2019, 32, 505, 'Northbridge Residential'],
    ['Rochor Atelier', 'APT', 'D07', 'Atelier Lane', '5', '188731', 2015, 22, 148, 'Tembusu Homes'],
    ['Petra on Kinta', 'APT', 'D08', 'Kinta Close', '17', '217713', 2014, 18, 132, 'Orchid Row Land'],
    ['Valley Meridian', 'CONDO', 'D09', 'Meridian Valley Road', '88', '238468', 2020, 36, 540, 'Straitsview Land'],
    ['Killiney Arc', 'CONDO', 'D09', 'Arc Road', '41', '239521', 2018, 20, 112, 'Orchid Row Land'],
    ['Holland Orchardia', 'CONDO', 'D10', 'Orchardia Drive', '9', '278967', 2017, 12, 319, 'Merbau Properties'],
    ['Newton Sterling', 'CONDO', 'D11', 'Sterling Rise', '26', '307987', 2022, 30, 378, 'Northbridge Residential'],
    ['Balestier Verve', 'APT', 'D12', 'Verve Road', '102', '329876', 2016, 19, 156, 'Tembusu Homes'],
    ['Katong Shoreline', 'CONDO', 'D15', 'Shoreline Avenue', '55', '438914', 2019, 24, 612, 'Straitsview Land'],
    ['Amber Tides', 'APT', 'D15', 'Tides Gardens', '14', '439955', 2011, 21, 168, 'Orchid Row Land'],
    ['Bayshore Canopy', 'CONDO', 'D16', 'Canopy Road', '70', '469978', 2010, 26, 580, 'Merbau Properties'],
    ['Tampines Lakelet', 'CONDO', 'D18', 'Lakelet Street', '31', '528551', 2020, 15, 2148, 'Northbridge Residential'],
    ['Punggol Tidewater', 'EXCON', 'D19', 'Tidewater Walk', '48', '829112', 2019, 17, 660, 'Northbridge Residential'],
    ['Bishan Panorama', 'CONDO', 'D20', 'Panorama Street', '3', '579841', 2018, 34, 694, 'Straitsview Land'],
    ['Hillview Solis', 'CONDO', 'D23', 'Solis Rise', '19', '667985', 2016, 23, 416, 'Merbau Properties'],
    ['Lakeside Arbour', 'CONDO', 'D22', 'Arbour Way', '66', '648154', 2015, 18, 700, 'Merbau Properties'],
    ['Canberra Quill', 'EXCON', 'D27', 'Quill Crescent', '25', '757682', 2021, 13, 496, 'Northbridge Residential'],
    ['Tampines GreenTerrace', 'HDB', 'HDB-TAM', 'Tampines Street 98', '868B', '522868', 2014, 16, 420, 'HDB'],
    ['Ang Mo Kio Court View', 'HDB', 'HDB-AMK', 'Ang Mo Kio Street 74', '742', '560742', 1986, 12, 132, 'HDB'],
    ['Bishan Heights', 'HDB', 'HDB-BIS', 'Bishan Street 27', '298', '570298', 1992, 25, 192, 'HDB'],
    ['Punggol Northshore Breeze', 'HDB', 'HDB-PUN', 'Northshore Loop', '431A', '821431', 2020, 18, 388, 'HDB'],
    ['Queenstown SkyMeadow', 'HDB', 'HDB-QUE', 'Meadow Close', '97', '141097', 2015, 40, 702, 'HDB'],
    ['Toa Payoh Crest', 'HDB', 'HDB-TPY', 'Lorong 9 Toa Payoh', '139B', '312139', 2018, 40, 512, 'HDB'],
    ['Bedok Reservoir Green', 'HDB', 'HDB-BED', 'Bedok Reservoir Crescent', '787C', '473787', 2011, 17, 260, 'HDB'],
    ['Woodlands Admiralty Grove', 'HDB', 'HDB-WOO', 'Woodlands Drive 84', '898', '730898', 1999, 13, 156, 'HDB'],
    ['Clementi Ridges', 'HDB', 'HDB-CLE', 'Clementi Avenue 9', '461A', '121461', 2017, 39, 378, 'HDB'],
    ['Sengkang Fernvale Lea', 'HDB', 'HDB-SEN', 'Fernvale Close', '476B', '792476', 2016, 24, 420, 'HDB'],
    ['Serangoon Garden Villas', 'TERRA', 'D19', 'Kensington Park Walk', '32', '557251', 2006, 3, 64, 'Private'],
    ['Sixth Mile Terraces', 'TERRA', 'D21', 'Mile Terrace', '11', '588437', 2009, 3, 38, 'Private'],
    ['Siglap Grove Houses', 'SEMI', 'D15', 'Siglap Grove', '27', '456017', 2013, 3, 22, 'Private'],
    ['Cecil Exchange', 'OFF', 'D01', 'Exchange Street', '130', '069537', 2008, 31, 240, 'Straitsview Land'],
    ['Paya Lebar Foundry', 'OFF', 'D14', 'Foundry Road', '60', '409051', 2018, 14, 310, 'Merbau Properties'],
    ['Rangoon Arcade', 'SHOP', 'D08', 'Rangoon Lane', '150', '218421', 2001, 4, 88, 'Orchid Row Land']
  ],
  agencies: [
    ['Meridian Realty Network Pte Ltd', 'L3008899K', '480 Lorong 6 Toa Payoh #10-01, Singapore 310480'],
    ['Harbourline Property Group Pte Ltd', 'L3010738A', '10 Marlowe Quay #05-12, Singapore 018972'],
    ['Tanah & Co Real Estate Pte Ltd', 'L3009250K', '62 Foundry Road #02-08, Singapore 409051']
  ],
  people: [
    'Tan Wei Ming',
    'Lim Hui Ling',
    'Priya Nair',
    'Muhammad Faizal',
    'Ong Jia Hui',
    'Rachel Goh',
    'Daniel Koh',
    'Siti Nurhaliza Rahim',
    'Arjun Menon',
    'Chua Kai Xiang',
    'Emily Watson',
    'Ng Shu Fen',
    'Vincent Teo',
    'Nadia Binte Osman',
    'Kelvin Yeo',
    'Charlotte Lee',
    'Rajesh Pillai',
    'Wong Li Ting'
  ],
  phone: '+6580000###',
  rentalYield: 0.034,
  priceStep: 1000
}
