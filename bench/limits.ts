/** Highest ratios that pass `npm run bench`. Those of screens are 10% above the slowest result on idle machines. */
export const limits = {
  'First screen, against an empty page': 3.5,
  'The same where services answer after 120 ms': 3.5,
  'Home screen of a signed-in agent, against an empty page': 4.5,
  'The same for an agent who comes back': 3.9,
  'First screen of Sembrio, against an empty page': 3.3,
  'Write of a draft field with its observers, against SQLite': 5,
  'A press on a counter with a full draft, against a new one': 1.2,
  'Fields of the unit that a keystroke draws anew': 1,
  'Components in the fields of a step that Next leaves': 0,
  'Components in cards, on the way back to My Listings': 0,
  'Components in the cards beside a lead that is opened': 0,
  'Components that insights draw until they stand': 1000,
  '500 buttons, against 500 bare pressables': 2.5,
  'Insights over another period, against the bare chart': 1.6,
  '20 more listings with 5,000 held, against 100': 2
}

/** Lowest number of smooth frames per 100 while a long list scrolls. */
export const leastSmooth = 95
export const mostCardsInPage = 40
