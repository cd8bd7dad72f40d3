/*
 * Mounts the listing creation flow on its details step, with canned responses instead of a
 * network, and measures how its cost grows with the draft. `open` fills a container, loads and
 * registers the flow, writes a first draft through `ListingDao` and waits for the fields. Only
 * then does it put `measureDetails` on `window`, so a caller can take its presence as the sign
 * that the page is ready. That function counts the fields that one keystroke re-renders, then
 * compares presses on the bathrooms stepper with a nearly empty and a full draft.
 */
import './watchReact'
import 'reflect-metadata'
import { createContainer } from '@core/container/container'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { NonPersistentDatabase } from '@core/database/NonPersistentDatabase'
import { EnvModule } from '@core/environment/EnvModule'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { HttpClient, type HttpRequest } from '@core/network/HttpClient'
import { setUpContainer } from '@core/results/rootContainer'
import { keyValueStoreId } from '@core/storage/keyValueStore'
import { initializeI18n } from '@core/translations/i18n'
import { fetchListingCreation } from '@feature/listing-creation/fetchListingCreation'
import { ChipsField } from '@feature/listing-creation/steps/details/controls/ChipsField'
import { CounterField } from '@feature/listing-creation/steps/details/controls/CounterField'
import { DimensionsField } from '@feature/listing-creation/steps/details/controls/DimensionsField'
import { RadiosField } from '@feature/listing-creation/steps/details/controls/RadiosField'
import { NumberField } from '@feature/listing-creation/steps/frame/NumberField'
import { openPlainStore } from '@platform/storage/plainStore'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { World } from '@sandbox/data/World'
import { referencesOf } from '@sandbox/listings/references'
import { apiModules } from '@service/apiModules'
import { registerRootComponent } from 'expo'
import { getDefaultStore } from 'jotai'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { observeRenders } from './commits'
import { median } from './median'

// Measures the step with the most fields, in the real flow. A full draft has all answers, texts and photos.
const kind = {
  projectCategoryTypeCode: 'R',
  listingTypeCode: 'SALE',
  propertyType: 'N',
  propertySubType: 'CONDO',
  unitDetailsBathrooms: 1
}

const photos = Array.from({ length: 40 }, (_, index) => {
  const V550 = `https://photos.test/${index}/R550X550.jpg`
  return {
    id: index + 1,
    caption: `Photo ${index}`,
    statusCode: 'ACT',
    sortOrder: index + 1,
    V150: V550,
    V350: V550,
    V550
  }
})
/**
 * Later entries win: each column first gets a filler text, then `kind` and the values that need
 * another type replace it. As `kind` is part of both drafts, they agree on category, property type
 * and number of bathrooms.
 */
const full = {
  ...Object.fromEntries(Object.keys(ListingCreationEntity.blank).map(field => [field, 'answer'])),
  ...kind,
  unitDetailsFloorSizeValue: 1200,
  unitDetailsLandSizeValue: null,
  primaryDescriptionText: 'Bright and quiet. '.repeat(100),
  secondaryDescriptionText: 'Bright and quiet. '.repeat(100),
  mediaListing: photos,
  mediaProperty: photos
}

const profile = {
  id: 1,
  trackingId: 'a',
  account: { type: 'AGENT' },
  permissions: { listing: { canEdit: true, permission: { categoryType: ['R', 'C'] } } }
}

/**
 * Replaces the network: picks the response by a part of the URL. Any request other than these two
 * gets an answer without rules.
 */
async function send({ url }: HttpRequest): Promise<Response> {
  if (url.includes('/references')) return Response.json(referencesOf(new World(Date.now(), ''), 'sg', false))
  if (url.includes('/users/profile')) return Response.json(profile)
  return Response.json({ rules: {}, additionalRules: { headline: [] } })
}

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))
/**
 * Despite the `!`, this returns null while the element is missing. The waiting loops in `open`
 * rely on that.
 */
const view = (id: string) => document.querySelector<HTMLElement>(`[data-testid="${id}"]`)!

/** Resolves to the time from the press until the new count is laid out, in ms. */
function press(sign: 'plus' | 'minus') {
  // The observer must be connected before the click, or it could miss the change. Its callback can
  // read `start`, declared further down, because mutation callbacks never run synchronously.
  return new Promise<number>(resolve => {
    const counter = view('test-bathrooms-stepper')
    const observer = new MutationObserver(() => {
      document.body.getBoundingClientRect()
      observer.disconnect()
      resolve(performance.now() - start)
    })
    // Watches text as well as nodes, because the count may change inside an existing text node.
    observer.observe(counter, { subtree: true, characterData: true, childList: true })
    const start = performance.now()
    view(`test-bathrooms-stepper-${sign}-button`).click()
  })
}

/** Browser clocks are too coarse for a single press, so several are timed together. */
const presses = 10

async function timePresses() {
  let time = 0
  for (let count = 0; count < presses; count++) {
    // Alternates the two buttons, so the count goes from 1 to 2 and back, and ten presses end
    // where they began. Each batch therefore starts from the same draft.
    time += await press(count % 2 === 0 ? 'plus' : 'minus')
    // Let the validation that follows finish. It isn't part of the measurement.
    await pause(5)
  }
  // Only the presses are summed, not the pauses: ten presses of 4 ms each give 4, although the
  // loop took longer.
  return time / presses
}

/**
 * Compared by identity with the type that React reports for each rendered component.
 */
const fields: readonly unknown[] = [ChipsField, CounterField, DimensionsField, NumberField, RadiosField]

/** Counts the fields that re-render from a keystroke until the draft is updated. */
async function countRenderedFields() {
  // Collects ids in a set, so a field that renders several times after the keystroke counts once.
  const input = view('test-floor-size-input-input') as HTMLInputElement
  const rendered = new Set<unknown>()
  const stop = observeRenders((type, props) => fields.includes(type) && rendered.add((props as { id: string }).id))
  // Bypass React's own `value` setter on this element, or React would ignore the event.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, `${input.value}1`)
  // React listens at the root of the page, so the event has to bubble up to it.
  input.dispatchEvent(new Event('input', { bubbles: true }))
  await pause(800)
  stop()
  return rendered.size
}

const Stack = createNativeStackNavigator()

async function open() {
  await initializeI18n('en-SG')
  const container = createContainer()
  container.bind(keyValueStoreId).toConstantValue(openPlainStore('bench'))
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('bench'))
  container.bind(HttpClient).toConstantValue(new HttpClient(send)).whenDefault()
  container.loadSync(EnvModule, ...apiModules)
  // Shaped like a JWT of which only the middle part, the encoded payload, is filled in.
  container.get(AuthTokenRecord).set({ accessToken: `.${btoa('{"agentId":1}')}.`, refreshToken: 'r' })
  setUpContainer(getDefaultStore(), container)
  const ListingCreationNavigator = await fetchListingCreation()

  registerRootComponent(() => (
    <SafeAreaProvider>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Flow" component={ListingCreationNavigator} initialParams={{ screen: 'Details' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  ))

  const drafts = container.get(ListingDao)
  // Resets the columns to blank before it applies the answers, so filling with `kind` after `full`
  // also removes the long texts and photos. `id` comes last, so neither of the others can change
  // which draft this is. The pause gives the page time to show the new draft.
  const fill = async (answers: object) => {
    await drafts.upsertListing('1', draft => {
      Object.assign(draft, ListingCreationEntity.blank, answers, { id: '1' })
    })
    await pause(50)
  }
  while (!view('test-footer')) await pause(50)
  await fill(kind)
  while (!view('test-bathrooms-stepper')) await pause(50)
  // Wait for the last fields. They render after the rest, and would count as re-rendered.
  while (!view('test-furnishing-details-label')) await pause(50)

  Object.assign(window, {
    async measureDetails(runs: number) {
      // Comes before the loop because it types a digit into the floor size. The first `fill` then
      // overwrites that.
      const rendered = await countRenderedFields()
      const ratios: number[] = []
      for (let run = -5; run < runs; run++) {
        // Both drafts are timed in the same run and compared with each other, so a slow spell
        // tends to affect both sides. If a press takes 4 ms with few answers and 6 ms with many,
        // the run yields 1.5.
        await fill(kind)
        const few = await timePresses()
        await fill(full)
        const many = await timePresses()
        // The first runs only warm the page up.
        if (run >= 0) ratios.push(many / few)
      }
      return { rendered, ratio: median(ratios) }
    }
  })
}

open()
