import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { FLOOR_PLAN_GALLERY } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { FloorPlan } from './FloorPlan'
import { en } from './texts/en'
import { th } from './texts/th'

type PlanTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends PlanTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `index`: the plan to open first. */
    [FLOOR_PLAN_GALLERY]: { floorPlans: FloorPlan[]; index?: number }
  }
}

const Gallery = lazyComponent(async () => (await import('./FloorPlanGalleryScreen')).FloorPlanGalleryScreen)

export const floorPlans: Feature = {
  texts: { en, th },
  rootScreens: { [FLOOR_PLAN_GALLERY]: { component: Gallery, title: 'floorplan.plans' } },
  pageViews: { [FLOOR_PLAN_GALLERY]: 'Floor Plans' }
}
