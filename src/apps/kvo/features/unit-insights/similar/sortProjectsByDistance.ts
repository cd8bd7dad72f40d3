interface ProjectEntry {
  node: { projectName?: string; latitude?: number; longitude?: number }
}

const EARTH_RADIUS = 6_371_000
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Returns the great-circle distance in metres. */
function distance(from: [number, number], to: [number, number]) {
  const [latitude, longitude] = from.map(radians) as [number, number]
  const [otherLatitude, otherLongitude] = to.map(radians) as [number, number]
  const a =
    Math.sin((otherLatitude - latitude) / 2) ** 2 +
    Math.cos(latitude) * Math.cos(otherLatitude) * Math.sin((otherLongitude - longitude) / 2) ** 2
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

/** Returns the names of projects: the current one, then the nearest, and last those without coordinates. */
export function sortProjectsByDistance(entries?: readonly ProjectEntry[] | null, current?: ProjectEntry): string[] {
  if (!entries?.length) return []
  const { projectName: currentName = '', latitude, longitude } = current?.node ?? {}
  const namedProjects = entries.flatMap(({ node }) => (node.projectName ? [{ ...node, name: node.projectName }] : []))
  if (!latitude || !longitude) return namedProjects.map(({ name }) => name)
  const others = namedProjects
    .filter(({ name }) => name !== currentName)
    .map(({ name, ...coordinates }) => ({
      name,
      metres:
        coordinates.latitude && coordinates.longitude
          ? distance([latitude, longitude], [coordinates.latitude, coordinates.longitude])
          : Number.MAX_SAFE_INTEGER
    }))
  return [currentName, ...others.sort((a, b) => a.metres - b.metres).map(({ name }) => name)]
}
