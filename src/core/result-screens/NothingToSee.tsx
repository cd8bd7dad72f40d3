import { Illustration } from './Illustration'

/** Illustration for error screens. */
export const NothingToSee = () => (
  <Illustration
    width={392}
    height={230}
    layers={[
      [
        'fill/inactive/primary',
        'M40 196c-26-38-8-92 40-104 14-44 66-70 112-52 40-30 104-14 118 30 48 10 66 74 38 126z'
      ],
      [
        'border/active/primary',
        'M30 194h332a2 2 0 0 1 2 2v0a2 2 0 0 1 -2 2h-332a2 2 0 0 1 -2 -2v0a2 2 0 0 1 2 -2zM64 194v-34a12 12 0 0 1 24 0v34zM326 194v-24a10 10 0 0 1 20 0v24zM204 64h14v34h-14z'
      ],
      ['fill/neutral/secondary', 'M120 112l56-46 56 46v82H120z'],
      ['border/neutral/primary', 'M139 124h20a3 3 0 0 1 3 3v20a3 3 0 0 1 -3 3h-20a3 3 0 0 1 -3 -3v-20a3 3 0 0 1 3 -3z'],
      [
        'fill/active/primary',
        'M104 118a6 6 0 0 1-1-9l68-57a8 8 0 0 1 10 0l68 57a6 6 0 0 1-8 9l-65-54-65 54a6 6 0 0 1-7 0z'
      ],
      [
        'icon/active/primary',
        'M184 194v-46a4 4 0 0 1 4-4h20a4 4 0 0 1 4 4v46zM232 178c28 0 18-24 42-24v5c-20 0-10 24-42 24zM274 146h14a10 10 0 0 1 10 10v1a10 10 0 0 1-10 10h-14zM298 149h7a2 2 0 0 1 2 2v0a2 2 0 0 1 -2 2h-7a2 2 0 0 1 -2 -2v0a2 2 0 0 1 2 -2zM298 160h7a2 2 0 0 1 2 2v0a2 2 0 0 1 -2 2h-7a2 2 0 0 1 -2 -2v0a2 2 0 0 1 2 -2z'
      ]
    ]}
  />
)
