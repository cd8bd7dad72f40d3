import type { Country } from '../types'

/** Columns: codes, name, latitude, longitude, and the colour of each line */
export type StationRow = [string, string, number, number, Record<string, string>]

const red = '#d42e12'
const green = '#009645'
const purple = '#9900aa'
const orange = '#fa9e0d'
const blue = '#005ec4'
const brown = '#9d5b25'

/** Stations around which agents can be featured. */
export const stations: Partial<Record<Country, StationRow[]>> = {
  sg: [
    ['NS24/NE6/CC1', 'Dhoby Ghaut', 1.2989, 103.8456, { NS24: red, NE6: purple, CC1: orange }],
    ['NS22/TE14', 'Orchard', 1.3041, 103.8322, { NS22: red, TE14: brown }],
    ['NS21/DT11', 'Newton', 1.3126, 103.8381, { NS21: red, DT11: blue }],
    ['NS17/CC15', 'Bishan', 1.3508, 103.8482, { NS17: red, CC15: orange }],
    ['NS16', 'Ang Mo Kio', 1.3699, 103.8496, { NS16: red }],
    ['NS1/EW24', 'Jurong East', 1.3331, 103.7422, { NS1: red, EW24: green }],
    ['EW23', 'Clementi', 1.3151, 103.7652, { EW23: green }],
    ['EW16/NE3/TE17', 'Outram Park', 1.2804, 103.8396, { EW16: green, NE3: purple, TE17: brown }],
    ['EW8/CC9', 'Paya Lebar', 1.3177, 103.8924, { EW8: green, CC9: orange }],
    ['EW5', 'Bedok', 1.324, 103.93, { EW5: green }],
    ['EW2/DT32', 'Tampines', 1.3546, 103.9432, { EW2: green, DT32: blue }],
    ['NE12/CC13', 'Serangoon', 1.3498, 103.8737, { NE12: purple, CC13: orange }],
    ['NE16', 'Sengkang', 1.3916, 103.8954, { NE16: purple }]
  ],
  my: [
    ['KJ10', 'KLCC', 3.1589, 101.7131, { KJ10: red }],
    ['KJ16', 'Bangsar', 3.1276, 101.679, { KJ16: red }],
    ['KJ24/KG09', 'Pasar Seni', 3.1425, 101.6953, { KJ24: red, KG09: green }],
    ['SP21', 'Bukit Jalil', 3.0582, 101.6922, { SP21: orange }]
  ]
}
