/** Schools in Singapore that appear in search suggestions: name, latitude, longitude. */
export const schools: [string, number, number][] = [
  ['Lakelet Primary School', 1.3531, 103.9442],
  ['Kensington Park Primary School', 1.3572, 103.8688],
  ['Meadow Close Secondary School', 1.2958, 103.8039],
  ['Panorama Junior College', 1.3506, 103.8421]
]
