import { about } from '../about/texts/th'
import { areas } from '../areas/texts/th'
import { career } from '../career/texts/th'
import { coverPreviews } from '../cover/previews/texts/th'
import { cover } from '../cover/texts/th'
import { crop } from '../crop/texts/th'
import { editing } from '../editing/texts/th'
import { events } from '../events/texts/th'
import { frame } from '../frame/texts/th'
import { listings } from '../listings/texts/th'
import { page } from '../page/texts/th'
import { person } from '../person/texts/th'
import { photo } from '../photo/texts/th'
import { pitch } from '../pitch/texts/th'
import { posts } from '../posts/texts/th'
import { upgrade } from '../upgrade/texts/th'

export const th = {
  ...frame,
  ...page,
  ...about,
  ...areas,
  ...career,
  ...cover,
  ...coverPreviews,
  ...crop,
  ...editing,
  ...events,
  ...listings,
  ...person,
  ...photo,
  ...pitch,
  ...posts,
  ...upgrade
}
