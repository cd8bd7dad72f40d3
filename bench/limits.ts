/** Highest ratios that pass `npm run bench`. Those of screens are 10% above the slowest result on idle machines. */
export const limits = {
  'First screen vs an empty page': 3.5,
  'First screen with services that take 120 ms to respond': 3.5,
  'Home screen of a signed-in agent vs an empty page': 4.5,
  'Home screen with a warm browser cache': 3.9,
  'First screen of Sembrio vs an empty page': 3.3,
  'Saving a draft field with observers vs plain SQLite': 5,
  'Press on a counter in a full draft vs an empty one': 1.2,
  'Fields that re-render after a keystroke': 1,
  'Components that re-render in the previous step after Next': 0,
  'Components that re-render on return to My Listings': 0,
  'Components that re-render in the other leads’ cards': 0,
  'Components rendered to open a listing’s insights': 1000,
  '500 buttons vs 500 plain pressables': 2.5,
  'Changing the period of insights vs the chart alone': 1.6,
  'Next page of listings with 5,000 loaded vs 100': 2
}

/** Lowest number of smooth frames per 100 while a long list scrolls. */
export const minSmoothFrames = 95
export const maxCardsInPage = 40
