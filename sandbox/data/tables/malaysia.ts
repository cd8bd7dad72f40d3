import type { CountryTables } from './CountryTables'

const condoFacilities = ['POOL', 'GYM', 'BBQ', 'PLAY', 'SEC', 'PARK', 'SURAU']

export const malaysia: CountryTables = {
  firstProjectId: 2001,
  firstListingId: 36100001,
  places: [
    ['my-kul', 'state', 'Kuala Lumpur', 3.139, 101.6869, 780],
    ['my-sgr', 'state', 'Selangor', 3.0738, 101.5183, 520],
    ['my-pjy', 'state', 'Putrajaya', 2.9264, 101.6964, 470],
    ['my-png', 'state', 'Penang', 5.4141, 100.3288, 510],
    ['my-jhr', 'state', 'Johor', 1.4854, 103.7618, 430],
    ['my-prk', 'state', 'Perak', 4.5975, 101.0901, 280],
    ['my-mlk', 'state', 'Melaka', 2.1896, 102.2501, 310],
    ['my-nsn', 'state', 'Negeri Sembilan', 2.7258, 101.9424, 290],
    ['my-phg', 'state', 'Pahang', 3.8126, 103.3256, 270],
    ['my-kdh', 'state', 'Kedah', 6.1184, 100.3685, 240],
    ['my-ktn', 'state', 'Kelantan', 6.1254, 102.2381, 230],
    ['my-trg', 'state', 'Terengganu', 5.3302, 103.1408, 230],
    ['my-pls', 'state', 'Perlis', 6.4449, 100.2048, 210],
    ['my-sbh', 'state', 'Sabah', 5.9804, 116.0735, 420],
    ['my-swk', 'state', 'Sarawak', 1.5533, 110.3592, 380],
    ['my-lbn', 'state', 'Labuan', 5.2831, 115.2308, 290],
    ['my-kul-klcc', 'city', 'KLCC', 3.1579, 101.7123, 1350, 'my-kul'],
    ['my-kul-mkr', 'city', 'Mont Kiara', 3.1713, 101.6525, 720, 'my-kul'],
    ['my-kul-bgs', 'city', 'Bangsar', 3.1291, 101.6711, 980, 'my-kul'],
    ['my-kul-che', 'city', 'Cheras', 3.1068, 101.7259, 520, 'my-kul'],
    ['my-kul-btj', 'city', 'Bukit Jalil', 3.0587, 101.691, 610, 'my-kul'],
    ['my-kul-stp', 'city', 'Setapak', 3.2005, 101.7218, 480, 'my-kul'],
    ['my-kul-kpg', 'city', 'Kepong', 3.2145, 101.637, 470, 'my-kul'],
    ['my-sgr-pjy', 'city', 'Petaling Jaya', 3.1073, 101.6067, 640, 'my-sgr'],
    ['my-sgr-sbj', 'city', 'Subang Jaya', 3.0567, 101.5851, 560, 'my-sgr'],
    ['my-sgr-sha', 'city', 'Shah Alam', 3.0733, 101.5185, 430, 'my-sgr'],
    ['my-sgr-pch', 'city', 'Puchong', 3.0327, 101.6188, 460, 'my-sgr'],
    ['my-sgr-kjg', 'city', 'Kajang', 2.9935, 101.7874, 380, 'my-sgr'],
    ['my-sgr-cyb', 'city', 'Cyberjaya', 2.9213, 101.6559, 450, 'my-sgr'],
    ['my-sgr-klg', 'city', 'Klang', 3.0449, 101.4456, 340, 'my-sgr'],
    ['my-png-grt', 'city', 'George Town', 5.4141, 100.3288, 620, 'my-png'],
    ['my-png-byl', 'city', 'Bayan Lepas', 5.2945, 100.2593, 510, 'my-png'],
    ['my-png-btw', 'city', 'Butterworth', 5.3991, 100.3638, 330, 'my-png'],
    ['my-jhr-jhb', 'city', 'Johor Bahru', 1.4927, 103.7414, 520, 'my-jhr'],
    ['my-jhr-isk', 'city', 'Iskandar Puteri', 1.418, 103.6312, 460, 'my-jhr'],
    ['my-prk-iph', 'city', 'Ipoh', 4.5975, 101.0901, 290, 'my-prk'],
    ['my-mlk-mlk', 'city', 'Melaka City', 2.1896, 102.2501, 320, 'my-mlk'],
    ['my-nsn-srb', 'city', 'Seremban', 2.7258, 101.9424, 300, 'my-nsn'],
    ['my-sbh-kkb', 'city', 'Kota Kinabalu', 5.9804, 116.0735, 480, 'my-sbh'],
    ['my-swk-kch', 'city', 'Kuching', 1.5533, 110.3592, 410, 'my-swk'],
    ['my-kul-bgs-prk', 'township', 'Bangsar Park', 3.1312, 101.6733, 1020, 'my-kul-bgs'],
    ['my-kul-che-mlr', 'township', 'Taman Maluri', 3.1239, 101.7271, 540, 'my-kul-che'],
    ['my-kul-kpg-dsp', 'township', 'Desa ParkCity', 3.1868, 101.6307, 950, 'my-kul-kpg'],
    ['my-sgr-pjy-dms', 'township', 'Damansara Utama', 3.1357, 101.6227, 700, 'my-sgr-pjy'],
    ['my-sgr-pjy-kds', 'township', 'Kota Damansara', 3.1517, 101.5866, 610, 'my-sgr-pjy'],
    ['my-sgr-sbj-ss2', 'township', 'USJ Heights', 3.0421, 101.5702, 580, 'my-sgr-sbj'],
    ['my-sgr-sha-sea', 'township', 'Setia Alam', 3.1088, 101.4591, 450, 'my-sgr-sha'],
    ['my-sgr-pch-bpc', 'township', 'Bandar Puteri', 3.0236, 101.6161, 500, 'my-sgr-pch'],
    ['my-jhr-jhb-mau', 'township', 'Mount Austin', 1.5563, 103.7796, 430, 'my-jhr-jhb']
  ],
  propertyTypes: {
    CONDO: {
      group: 'N',
      name: 'Condominium',
      tenure: 'FREEHOLD',
      priceFactor: 1,
      facilities: condoFacilities,
      units: [
        ['Type A', 2, 2, 850],
        ['Type B', 3, 2, 1120],
        ['Type C', 4, 3, 1580]
      ]
    },
    SRES: {
      group: 'N',
      name: 'Serviced Residence',
      tenure: 'LEASE99',
      priceFactor: 1.1,
      facilities: condoFacilities,
      units: [
        ['Studio', 0, 1, 480],
        ['Type A1', 1, 1, 620],
        ['Type B1', 2, 2, 880]
      ]
    },
    APT: {
      group: 'N',
      name: 'Apartment',
      tenure: 'LEASE99',
      priceFactor: 0.7,
      facilities: ['PLAY', 'SEC', 'PARK', 'SURAU'],
      units: [
        ['Standard', 3, 2, 860],
        ['Corner', 3, 2, 980]
      ]
    },
    TERRA: {
      group: 'L',
      name: '2-storey Terraced House',
      tenure: 'FREEHOLD',
      priceFactor: 0.85,
      facilities: ['GATED', 'PLAY'],
      units: [
        ['Intermediate', 4, 3, 1650],
        ['End lot', 4, 4, 1980],
        ['Corner lot', 5, 4, 2400]
      ]
    },
    SEMI: {
      group: 'L',
      name: 'Semi-Detached House',
      tenure: 'FREEHOLD',
      priceFactor: 0.9,
      facilities: ['GATED', 'CLUB'],
      units: [['Semi-D', 5, 5, 3200]]
    },
    BUNG: {
      group: 'L',
      name: 'Bungalow',
      tenure: 'FREEHOLD',
      priceFactor: 1,
      facilities: ['GATED', 'CLUB', 'GARDEN'],
      units: [['Bungalow', 6, 7, 5400]]
    },
    OFF: {
      group: 'C',
      name: 'Office',
      tenure: 'FREEHOLD',
      priceFactor: 1,
      facilities: ['LIFT', 'SEC', 'PARK'],
      units: [['Office suite', 0, 1, 1200]]
    },
    SHOP: {
      group: 'C',
      name: 'Shop Office',
      tenure: 'FREEHOLD',
      priceFactor: 0.9,
      facilities: ['PARK'],
      units: [['Ground floor', 0, 2, 1540]]
    }
  },
  blocks: {
    'Menara Selasih': [['20', '50451']],
    'Kiara Cempaka': [
      ['13', '50481'],
      ['15', '50482']
    ]
  },
  projects: [
    ['Menara Selasih', 'SRES', 'my-kul-klcc', 'Jalan Selasih Utama', '18', '50450', 2019, 45, 580, 'Cahaya Raya Land'],
    ['Taman Duta KLCC', 'CONDO', 'my-kul-klcc', 'Jalan Duta Kencana', '7', '50088', 2012, 36, 240, 'Cahaya Raya Land'],
    ['Kiara Cempaka', 'CONDO', 'my-kul-mkr', 'Jalan Kiara Cempaka', '11', '50480', 2016, 40, 424, 'Kenari Development'],
    ['Verdana Kiara', 'CONDO', 'my-kul-mkr', 'Jalan Kiara Verdana', '3', '50480', 2009, 32, 318, 'Warisan Bumi'],
    [
      'Bangsar Beringin',
      'CONDO',
      'my-kul-bgs',
      'Jalan Beringin Maarof',
      '22',
      '59100',
      2014,
      28,
      208,
      'Kenari Development'
    ],
    ['Teres Bangsar Park', 'TERRA', 'my-kul-bgs-prk', 'Lorong Park Indah', '45', '59000', 1988, 2, 160, 'Warisan Bumi'],
    [
      'Cheras Angsana',
      'CONDO',
      'my-kul-che',
      'Jalan Angsana Cheras',
      '9',
      '56100',
      2018,
      34,
      690,
      'Kenari Development'
    ],
    [
      'Pangsapuri Maluri Jaya',
      'APT',
      'my-kul-che-mlr',
      'Jalan Maluri Jaya',
      '26',
      '55100',
      2003,
      18,
      312,
      'Seri Intan Homes'
    ],
    [
      'Residensi Jalil Lagoon',
      'SRES',
      'my-kul-btj',
      'Persiaran Jalil Lagoon',
      '1',
      '57000',
      2021,
      38,
      920,
      'Cahaya Raya Land'
    ],
    [
      'Setapak Sentral Vista',
      'CONDO',
      'my-kul-stp',
      'Jalan Sentral Vista',
      '14',
      '53300',
      2017,
      30,
      744,
      'Seri Intan Homes'
    ],
    [
      'ParkCity Meranti Homes',
      'TERRA',
      'my-kul-kpg-dsp',
      'Persiaran Meranti Timur',
      '62',
      '52200',
      2013,
      3,
      198,
      'Warisan Bumi'
    ],
    [
      'Damansara Kasih Suites',
      'SRES',
      'my-sgr-pjy-dms',
      'Jalan SS 21/88',
      '2',
      '47400',
      2018,
      29,
      465,
      'Kenari Development'
    ],
    ['Casa Teratai', 'CONDO', 'my-sgr-pjy-kds', 'Jalan Teratai Biru', '30', '47810', 2011, 24, 388, 'Warisan Bumi'],
    [
      'Kota Damansara Emerald Terraces',
      'TERRA',
      'my-sgr-pjy-kds',
      'Jalan PJU 5/92',
      '17',
      '47810',
      2008,
      2,
      226,
      'Seri Intan Homes'
    ],
    ['Subang Galeria', 'SRES', 'my-sgr-sbj', 'Jalan SS 15/48', '5', '47500', 2016, 27, 530, 'Cahaya Raya Land'],
    [
      'USJ Heights Villas',
      'SEMI',
      'my-sgr-sbj-ss2',
      'Jalan USJ Heights 7/4',
      '12',
      '47500',
      2010,
      3,
      84,
      'Kenari Development'
    ],
    [
      'Setia Alam Melati',
      'TERRA',
      'my-sgr-sha-sea',
      'Jalan Melati U13/61',
      '38',
      '40170',
      2015,
      2,
      340,
      'Warisan Bumi'
    ],
    [
      'Puchong Tasik Residence',
      'CONDO',
      'my-sgr-pch-bpc',
      'Persiaran Tasik Puteri',
      '8',
      '47100',
      2017,
      33,
      610,
      'Seri Intan Homes'
    ],
    [
      'Kajang Utara Homes',
      'TERRA',
      'my-sgr-kjg',
      'Jalan Utara Jaya 3',
      '71',
      '43000',
      2012,
      2,
      280,
      'Seri Intan Homes'
    ],
    ['Cyber Lumina', 'SRES', 'my-sgr-cyb', 'Persiaran Lumina', '19', '63000', 2019, 26, 720, 'Cahaya Raya Land'],
    [
      'Gurney Samudera',
      'CONDO',
      'my-png-grt',
      'Persiaran Samudera',
      '53',
      '10250',
      2013,
      35,
      256,
      'Pulau Mutiara Land'
    ],
    [
      'Bayan Lepas Sutera',
      'CONDO',
      'my-png-byl',
      'Lintang Sutera Bayan',
      '6',
      '11900',
      2018,
      30,
      488,
      'Pulau Mutiara Land'
    ],
    [
      'Straits Perdana Suites',
      'SRES',
      'my-jhr-jhb',
      'Jalan Perdana Selat',
      '10',
      '80300',
      2020,
      42,
      880,
      'Selat Tebrau Land'
    ],
    [
      'Austin Laman Homes',
      'TERRA',
      'my-jhr-jhb-mau',
      'Jalan Laman Austin 5/2',
      '29',
      '81100',
      2014,
      2,
      265,
      'Selat Tebrau Land'
    ],
    [
      'Puteri Marina Villas',
      'BUNG',
      'my-jhr-isk',
      'Persiaran Marina Puteri',
      '4',
      '79250',
      2016,
      3,
      46,
      'Selat Tebrau Land'
    ],
    ['Ipoh Kinta Gardens', 'SEMI', 'my-prk-iph', 'Laluan Kinta Permai', '15', '31400', 2011, 2, 120, 'Warisan Bumi'],
    ['Wisma Kencana', 'OFF', 'my-kul-klcc', 'Jalan Kencana Raja', '33', '50250', 2007, 30, 180, 'Cahaya Raya Land'],
    [
      'Puteri Business Square',
      'SHOP',
      'my-sgr-pch-bpc',
      'Jalan Puteri Niaga 2',
      '21',
      '47100',
      2009,
      4,
      96,
      'Seri Intan Homes'
    ]
  ],
  agencies: [
    ['Kenyalang Realty Sdn Bhd', 'E(1)1492', 'Level 12, Wisma Kencana, Jalan Kencana Raja, 50250 Kuala Lumpur'],
    ['Seri Harta Properties Sdn Bhd', 'E(1)1688', '21-1, Jalan Puteri Niaga 2, 47100 Puchong'],
    ['Tanjung Estate Agents', 'E(3)0874', '53, Persiaran Samudera, 10250 George Town']
  ],
  people: [
    'Nurul Aisyah Hassan',
    'Tan Chee Keong',
    'Kavitha Subramaniam',
    'Ahmad Firdaus Ismail',
    'Wong Mei Yee',
    'Lee Zhi Hao',
    'Siti Khadijah Zainal',
    'Dinesh Kumar',
    'Chong Pei Shan',
    'Hafiz Rahman',
    'Jennifer Anak Jugah',
    'Lim Boon Hock',
    'Farah Nabila',
    'Ganesan Muthu',
    'Yap Siew Ling',
    'Azlan Shah Omar',
    'Michelle Fernandez',
    'Low Kah Wai'
  ],
  phone: '+601110000###',
  rentalYield: 0.042,
  priceStep: 1000
}
