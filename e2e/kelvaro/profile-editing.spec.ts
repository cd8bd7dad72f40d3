/*
 * Edits the smaller parts of a profile: languages, skills, specialities, job title and page
 * feedback, and opens the list of awards. Most steps follow one pattern: make a request fail or a
 * limit apply, check that the input is kept, and then finish the edit and look for it on the
 * profile. Routes note what the page sends, so the tests can also tell that nothing was sent.
 * Feedback is checked in the sandbox's analytics events.
 */
import type { Page } from '@playwright/test'
import { analyticsEvents } from '@sandbox/services/analytics'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

async function openProfile(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  // The attributes are shown once the profile has loaded, so callers can use its sections straight
  // away.
  await expect(page.getByTestId('about-attributes')).toBeVisible()
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} removes a language and adds it again`, async ({ open, context }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/editing-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)
    const section = page.getByTestId('page-section').filter({ has: page.getByTestId('about-attributes') })
    await section.getByTestId('edit-button').click()
    await page.getByTestId('remove-language-1').click()
    const english = page.getByTestId('remove-language-1')
    await expect(english).toHaveCount(0)

    const list = '**/bff/languages?**'
    // Set before the picker opens, so its first load fails. It has to be removed before the retry
    // is pressed, or that would fail too.
    await context.route(list, route => route.abort('connectionfailed'))
    await page.getByTestId('add-language-button').click()
    await expect(page.getByTestId('add-button')).toBeDisabled()
    const retry = page.getByRole('button', { name: market === 'thailand' ? 'ลองอีกครั้ง' : 'Retry' })
    await expect(retry).toBeVisible()
    await context.unroute(list)
    await retry.click()

    const search = page.getByTestId('language-search-input')
    // Capitals and the beginning of a word are enough to find the language.
    await search.fill(market === 'thailand' ? 'อังก' : 'ENG')
    // Waits until the filter has taken effect before a row is ticked.
    await expect(page.getByTestId('checkbox-2')).toHaveCount(0)
    await page.getByTestId('checkbox-1').click()
    await search.fill(market === 'thailand' ? 'เวียด' : 'viet')
    await page.getByTestId('checkbox-13').click()
    // A search of spaces alone counts as empty and brings the full list back. Language 1 must
    // still be ticked, though the second search was for something else.
    await search.fill('  ')
    await expect(page.getByTestId('checkbox-1')).toBeChecked()
    await picture('languages')
    await page.getByTestId('add-button').dblclick()
    await expect(english).toBeVisible()
    await page.getByTestId('save-about-details').click()
    // The order matters: the language that was added back comes before the new one, in English or
    // in Thai.
    await expect(page.getByTestId('about-attributes')).toContainText(/(English.*Vietnamese|อังกฤษ.*เวียดนาม)/)
  })
}

for (const [market, country, texts] of kelvaroMarkets.filter(([name]) => name !== 'malaysia')) {
  test(`an agent in ${market} chooses up to three skills, and specialities without a limit`, async ({
    open,
    context
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/editing-${market}-${name}.png` })
    // A narrow screen leaves the least room for the Thai texts in the pictures.
    if (market === 'thailand') await page.setViewportSize({ width: 320, height: 640 })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)
    const sent: object[] = []
    await context.route(/agent-profile\/(skills|specializations)\/update/, route => {
      sent.push(route.request().postDataJSON())
      return route.fallback()
    })
    // Brings checkboxes 1 to 10 into the wanted state, whatever was ticked before. setChecked
    // clicks just those that differ, and the wait keeps it from starting before the list is there.
    const checkOnly = async (wanted: number[]) => {
      await expect(page.getByTestId('checkbox-1')).toBeVisible()
      for (let each = 1; each <= 10; each++) {
        await page.getByTestId(`checkbox-${each}`).setChecked(wanted.includes(each))
      }
    }

    const skills = page.getByTestId('skills-details')
    await skills.getByTestId('edit-button').click()
    // Four skills are one more than allowed. The page has to say so itself, without sending a
    // request.
    await checkOnly([2, 4, 6, 8])
    await page.getByTestId('save-skills-button').click()
    await expect(page.getByTestId('toast')).toBeVisible()
    await picture('too-many-skills')
    expect(sent).toEqual([])
    // Unticks skill 4, which leaves 2, 6 and 8.
    await page.getByTestId('checkbox-4').click()
    await page.getByTestId('save-skills-button').click()
    await expect(skills).toContainText('Legal knowledge')
    await expect(skills).not.toContainText('Digital marketing')
    // The order of the ids doesn't matter. The single entry also shows that the refused attempt
    // was never sent.
    expect(sent).toEqual([{ skillIds: expect.arrayContaining([2, 6, 8]) }])

    const specialities = page.getByTestId('specialisations-details')
    await specialities.getByTestId('edit-button').click()
    // The same number that was too many for skills is accepted here.
    await checkOnly([7, 8, 9, 10])
    await picture('specialities')
    await page.getByTestId('save-specialisations-button').click()
    await expect(specialities.getByTestId('page-section-secondary-button')).toBeVisible()
    // The skills request is still first in the list, so the last entry is the one to look at.
    expect(sent.at(-1)).toEqual({ specializationIds: expect.arrayContaining([7, 8, 9, 10]) })
    await picture('strengths')
  })
}

for (const [market, country, texts] of kelvaroMarkets.filter(([name]) => name !== 'malaysia')) {
  test(`an agent in ${market} changes the job title, reads all awards, and gives feedback on the page`, async ({
    open,
    context,
    sandbox
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/editing-${market}-${name}.png` })
    if (market === 'thailand') await page.setViewportSize({ width: 320, height: 640 })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)

    await page.getByTestId('edit-job-title').click()
    const field = page.getByTestId('job-title-input')
    await field.fill('Condo specialist')
    // The route applies once, so the second save goes through without removing it.
    await context.route(/agent-profile\/update/, route => route.abort('connectionfailed'), { times: 1 })
    await page.getByTestId('save-button').click()
    await expect(page.getByTestId('toast')).toBeVisible()
    await expect(field).toHaveValue('Condo specialist')
    await picture('job-title')
    await page.getByTestId('save-button').click()
    await expect(page.getByTestId('profile-details')).toContainText('Condo specialist')

    await page.getByTestId('awards-details').getByTestId('page-section-secondary-button').click()
    await expect(page.getByTestId('awards-list')).toContainText('Million Dollar Club')
    await picture('awards')
    await page.getByTestId('nav-header-back-button').click()

    const question = page.getByTestId('feedback')
    // The last button is the thumbs down, as the event checked at the end shows.
    await question.getByRole('button').last().click()
    const submit = page.getByTestId('submit-feedback')
    await expect(submit).toBeDisabled()
    await page.getByTestId('feedback-input').fill('a'.repeat(1000))
    await page.getByTestId('feedback-input').press('End')
    // Typed as a key press at the end of a full field, because fill would replace the text. The
    // 1001st character must not be accepted.
    await page.getByTestId('feedback-input').pressSequentially('b')
    await expect(page.getByTestId('feedback-input')).toHaveValue('a'.repeat(1000))
    await picture('feedback')
    await submit.dblclick()
    await expect(question).toBeVisible()
    const feedbackEvents = () =>
      analyticsEvents(sandbox.world)
        .map(event => JSON.stringify(event))
        .filter(event => event.includes('click_feedback_with_comment'))
    // The double click must leave exactly one event. Events are searched as JSON, so it doesn't
    // matter which field holds the words.
    await expect.poll(feedbackEvents).toEqual([expect.stringContaining('thumb_down')])
    await picture('feedback-given')
  })
}
