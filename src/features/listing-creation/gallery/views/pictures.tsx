import { Illustration } from '@core/result-screens/Illustration'
import { NothingToSee } from '@core/result-screens/NothingToSee'

/** Illustration for a page that couldn't be shown. */
export const noData = <NothingToSee />

/** Illustration of an empty signboard. Shown in the preview of a marketplace that the agent hasn't selected. */
export const noLeads = (
  <Illustration
    width={320}
    height={200}
    layers={[
      ['fill/inactive/primary', 'M36 168c-26-34-6-80 34-88 10-38 56-60 94-44 36-26 90-10 100 30 38 10 50 66 26 102z'],
      [
        'border/active/primary',
        'M26 166h268a2 2 0 0 1 2 2v0a2 2 0 0 1 -2 2h-268a2 2 0 0 1 -2 -2v0a2 2 0 0 1 2 -2zM50 166v-26a10 10 0 0 1 20 0v26zM252 166v-32a11 11 0 0 1 22 0v32z'
      ],
      ['icon/active/primary', 'M112 44a5 5 0 0 1 10 0v122h-10zM104 56h100a4 4 0 0 1 0 8H104a4 4 0 0 1 0-8z'],
      [
        'fill/active/primary',
        'M138 64h4v14h-4zM186 64h4v14h-4zM134 78h60a6 6 0 0 1 6 6v44a6 6 0 0 1-6 6h-60a6 6 0 0 1-6-6V84a6 6 0 0 1 6-6z'
      ],
      ['fill/neutral/secondary', 'M136 84h56a2 2 0 0 1 2 2v40a2 2 0 0 1-2 2h-56a2 2 0 0 1-2-2V86a2 2 0 0 1 2-2z']
    ]}
  />
)

/** Pin for the property on a map. The tip points to the location. */
export const mapPinHome = (
  <Illustration
    width={40}
    height={48}
    layers={[
      ['fill/static/primary', 'M20 0a19 19 0 0 1 19 19c0 12-12 19-19 29C13 38 1 31 1 19A19 19 0 0 1 20 0z'],
      [
        'fill/brand/red',
        'M20 2.5a16.5 16.5 0 0 1 16.5 16.5c0 10-10 16.5-16.5 25.5C13.5 35.5 3.5 29 3.5 19A16.5 16.5 0 0 1 20 2.5z'
      ],
      ['fill/static/primary', 'M20 9.5l10 8.5h-2.5v9h-5v-6h-5v6h-5v-9H10z']
    ]}
    style={{ width: 40 }}
  />
)
