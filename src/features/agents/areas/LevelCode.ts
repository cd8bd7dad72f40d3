/** Kinds of areas where an agent works: regions, and estates of public housing (HDB). */
export enum LevelCode {
  Regions = 200,
  HdbEstates = 700
}
