/** Services write ids as numbers or as texts. One that is no number stays as it is. */
export const numericId = <Id extends number | string | undefined>(id: Id) => (Number(id) || id) as Exclude<Id, string>
