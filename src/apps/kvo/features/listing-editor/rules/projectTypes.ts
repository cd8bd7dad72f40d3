/**
 * Property types of the projects that agents have chosen, by project ID. The search only returns the property group.
 */
const types = new Map<string, string>()

export function rememberProjectType(id: number | string, type: string | null | undefined): void {
  if (type) types.set(String(id), type)
}

export const typeOfProject = (id: number | string | null | undefined): string | undefined => types.get(String(id))
