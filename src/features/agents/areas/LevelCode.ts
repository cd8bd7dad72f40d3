/** The two kinds of areas that an agent names. */
export enum LevelCode {
  Regions = 200,
  HdbEstates = 700
}
