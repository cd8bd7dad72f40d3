import type { Media, Project } from '../data/types'
import type { World } from '../data/World'

const photos = ['Facade', 'Pool', 'Lobby', 'Garden']
const thaiPhotos = ['ด้านหน้าอาคาร', 'สระว่ายน้ำ', 'ล็อบบี้', 'สวน']

/** Returns a project's photos and floor plans, which all its listings share. */
export function projectMedia(world: World, project: Project): { photos: Media[]; floorPlans: Media[] } {
  const medium = (kind: Media['kind'], index: number, caption: string): Media => {
    const id = project.id * 100 + index
    const url = world.picture(kind === 'floorPlan' ? 'plan' : 'building', id)
    return { id, kind, caption, status: 'ACT', url, thumbnailUrl: url }
  }
  if (project.isUnverified) return { photos: [], floorPlans: [] }
  return {
    photos: (project.country === 'th' ? thaiPhotos : photos).map((caption, index) => medium('photo', index, caption)),
    floorPlans: project.unitTypes.map(({ name }, index) => medium('floorPlan', 50 + index, name))
  }
}
