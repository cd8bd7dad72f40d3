import { about } from '../about/texts/en'
import { areas } from '../areas/texts/en'
import { career } from '../career/texts/en'
import { coverPreviews } from '../cover/previews/texts/en'
import { cover } from '../cover/texts/en'
import { crop } from '../crop/texts/en'
import { editing } from '../editing/texts/en'
import { events } from '../events/texts/en'
import { frame } from '../frame/texts/en'
import { listings } from '../listings/texts/en'
import { page } from '../page/texts/en'
import { person } from '../person/texts/en'
import { photo } from '../photo/texts/en'
import { pitch } from '../pitch/texts/en'
import { posts } from '../posts/texts/en'
import { upgrade } from '../upgrade/texts/en'

export const en = {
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
