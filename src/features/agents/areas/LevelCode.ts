/** The two kinds of areas in an agent's profile. */
export enum LevelCode {
  Regions = 200,
  HdbEstates = 700
}
