import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { renderHook } from '@testing-library/react-native'
import { MediaClass } from '../../../base/constants/media'
import type { AppStore } from '../../../stores/AppStore'
import '../editorStore'
import type { FieldRecord } from '../model/FieldRecord'
import { Screen } from '../model/Screen'
import { useFocusNextField } from './useFocusNextField'
import { useUpdateMediaAfterUpload } from './useUpdateMediaAfterUpload'

freshSandbox()
let store: AppStore
beforeEach(async () => {
  store = await signedInStore()
  store.editListing.open(Screen.UnitDetails)
})
const wrapper = inKelvaro(() => store)

test('an upload only adds its own photo while others are in progress', () => {
  const { editListing: editor } = store
  const photo = (id: number) => ({ id })
  editor.updateMedia(() => ({ listing: [photo(1)] }))
  const { updateMediaAfterUpload } = renderHook(useUpdateMediaAfterUpload, { wrapper }).result.current
  const fetched = { media: { listing: [photo(1), photo(2), photo(3)], cover: photo(1) } }
  updateMediaAfterUpload(fetched, 'a', MediaClass.UploadedPhoto, 3)
  expect(editor.listing.media).toEqual({ listing: [photo(1), photo(3)], cover: photo(1) })
  expect(editor.originalListing.media).toEqual(editor.listing.media)
  updateMediaAfterUpload(fetched, 'b', MediaClass.UploadedPhoto, 2)
  expect(editor.listing.media?.listing).toEqual([photo(1), photo(2), photo(3)])
})

test.each([
  ['first', 'width'],
  ['width', 'length'],
  ['length', 'last'],
  ['last', undefined]
])('the keyboard goes from the field %s to %s', (current, next) => {
  const focused: string[] = []
  const field = (name: string, more: object = {}) => ({
    tag: name,
    name,
    isVisible: true,
    field: { name },
    ref: { current: { focus: () => focused.push(name) } },
    ...more
  })
  const fields = [
    field('first'),
    field('hidden', { isVisible: false }),
    field('size', { childrens: [field('width'), field('length')] }),
    field('name', {
      field: { name: 'name', attributes: ['autofocusExceptionPropertyId'] }
    }),
    field('last')
  ]
  const { editListing: editor } = store
  editor.edit(listing => {
    listing.property = { id: 1 }
  })
  editor.unitDetailScreen.fields = fields as unknown as FieldRecord[]
  renderHook(() => useFocusNextField(Screen.UnitDetails, current), { wrapper }).result.current.handleSubmitEditing()
  expect(focused).toEqual(next ? [next] : [])
})
