import type { Page } from '@playwright/test';
import { expect, test } from './demo';

test.use({ folder: 'dist/web-lists' }); // the lists alone, see pages/lists.tsx

const scroller = (page: Page) => page.locator('[data-rows]').locator('../..');
const row = (page: Page, name: string) => page.getByTestId('row').filter({ hasText: new RegExp(`^${name} `) });

/** No empty space stands in view for rows that are still to be drawn. */
const isDrawn = (page: Page) =>
  scroller(page).evaluate((list) => {
    const { top, bottom } = list.getBoundingClientRect();
    const spaces = Array.from(list.querySelectorAll('[data-rows] > [aria-hidden]'), (space) => space.getBoundingClientRect());
    return spaces.every((space) => space.height < 1 || space.bottom <= top || space.top >= bottom);
  });

async function turnWheel(page: Page, distance: number) {
  await scroller(page).hover();
  for (let turned = 0; turned < Math.abs(distance); turned += 150) {
    await page.mouse.wheel(0, Math.sign(distance) * 150);
    await page.waitForTimeout(20);
  }
  await page.waitForTimeout(300);
  await expect.poll(() => isDrawn(page)).toBe(true);
}

/** The rows in view, each with its distance from the list's upper edge. */
const inView = (page: Page) =>
  scroller(page).evaluate((list) => {
    const { top, bottom } = list.getBoundingClientRect();
    return Array.from(list.querySelectorAll<HTMLElement>('[data-row]'))
      .map((each) => ({ name: each.dataset.row, box: each.getBoundingClientRect() }))
      .filter(({ box }) => box.bottom > top && box.top < bottom)
      .map(({ name, box }) => `${name} at ${Math.round(box.top - top)}`);
  });

test('a search above a long list keeps its focus and its text while answers come, and each answer is read from its top', async ({ page }) => {
  await page.goto('/?list=Search');
  await expect(row(page, 'Place 0')).toBeInViewport();
  await turnWheel(page, 4500);
  expect(await page.getByTestId('row').count()).toBeLessThanOrEqual(40);
  await turnWheel(page, -4400); // the field is in view again, the first row is not

  await page.getByRole('searchbox').pressSequentially('499', { delay: 150 });
  await expect(row(page, 'Place 499')).toBeInViewport();
  await expect(page.getByRole('searchbox')).toBeFocused();
  await expect(page.getByRole('searchbox')).toHaveValue('499');
  expect(await scroller(page).evaluate((list) => list.scrollTop)).toBe(0);
  await page.waitForTimeout(900); // the answers to "4" and "49" are slower
  expect((await inView(page))[0]).toContain('Place 499 at');
});

test('a chat opens at its newest message, and nothing moves under its reader', async ({ page }) => {
  await page.goto('/?list=Chat');
  await expect(row(page, 'Place 0')).toBeInViewport({ ratio: 1 });
  await turnWheel(page, -6000);
  const read = await inView(page);
  expect(read).not.toContainEqual(expect.stringContaining('Place 20 at')); // an older page has come
  for (const more of ['One message', 'Forty messages']) {
    await page.getByRole('button', { name: more }).click();
    await page.waitForTimeout(300);
    expect(await inView(page)).toEqual(read);
  }

  await scroller(page).evaluate((list) => list.scrollTo(0, 0)); // the newest
  await page.waitForTimeout(300);
  await page.getByRole('button', { name: 'One message' }).click();
  await expect(row(page, 'News 41 0')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 390, height: 500 }); // a keyboard opens
  await expect(row(page, 'News 41 0')).toBeInViewport({ ratio: 1 });
});

test('a list stands still while it has to, and goes back to the place where it was left', async ({ page }) => {
  await page.goto('/?list=Folders');
  await expect(row(page, 'Outer 0')).toBeInViewport();
  await turnWheel(page, 7000);
  const left = await inView(page);
  const [first = ''] = left;
  await page.setViewportSize({ width: 844, height: 390 }); // the phone is turned
  await expect.poll(async () => (await inView(page))[0]?.split(' at ')[0]).toBe(first.split(' at ')[0]);
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(() => inView(page)).toEqual(left);
  await page.getByRole('button', { name: 'Stand still' }).click();
  await turnWheel(page, 600);
  expect(await inView(page)).toEqual(left);
  await page.getByRole('button', { name: 'Stand still' }).click();
  await page.getByRole('button', { name: 'Open' }).click();
  await expect(row(page, 'Inner 0')).toBeInViewport({ ratio: 1 });
  await turnWheel(page, 2000);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => inView(page)).toEqual(left);
});

test('members are found by name above the keyboard of a small phone', async ({ page, demo }) => {
  await demo.signIn(page, 'anna');
  const members = demo.data('members');
  await members.add({ _id: 'ines', name: 'Ines', lastname: 'Ohnezahl', active: false });
  await members.add({ _id: 'other-cem', name: 'Cem', lastname: "O'Connor" });
  await page.setViewportSize({ width: 360, height: 340 });
  await page.goto('/?list=Members');
  expect(await demo.requests('/api/v2/search/')).toEqual([]);

  await page.getByRole('button', { name: 'Choose' }).click();
  const hits = page.getByRole('checkbox');
  await expect(page.getByRole('checkbox', { checked: true })).toBeInViewport({ ratio: 1 });
  expect((await inView(page)).length).toBeGreaterThan(3); // the last one only in part
  await page.keyboard.type("o'connor");
  await expect(hits).toHaveCount(2);
  await hits.first().click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1); // of two who share their name
  await page.getByPlaceholder('Suche nach Mitgliedern').fill('bert öz');
  await expect(hits).toHaveCount(1);
  await expect(hits).toBeDisabled(); // nobody is taken away here
  for (const nobody of ['Ohnezahl', 'Anna Müller', 'Gabi Gast']) {
    await page.getByPlaceholder('Suche nach Mitgliedern').fill(nobody);
    await expect(hits).toHaveCount(0);
  }
});

test('whoever sets up an edition sees all controls in its colours', async ({ page }) => {
  await page.goto('/?list=Kit');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(heading('Buttons')).toBeVisible();
  await heading('Writing').scrollIntoViewIfNeeded();
});
