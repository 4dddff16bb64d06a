import type { Page } from '@playwright/test';
import { expect, type Phone, test } from './phone';

/** The overview stays mounted behind the goals, with cards of its own. Only the visible ones count. */
const cards = (page: Page, index: number | string = '') =>
  page.locator(`[data-testid^="dashboard_flow_goal_card${index}"]:visible`);

async function openGoals(phone: Phone, owner: string) {
  await phone.signIn(owner);
  await phone.page.getByRole('tab', { name: 'Nestoras' }).click();
}

test('goals that need attention come first, and a goal in process can’t be opened', async ({
  phone,
  page,
}) => {
  await openGoals(phone, 'FULL');
  const cardTexts = page.locator('[data-testid^="dashboard_flow_goal_card_wrapper"]:visible');
  await expect(cardTexts).toHaveText([
    /^Dream Home.*6\.78%.*Needs Attention$/,
    /^Study Abroad.*Investments currently underwayTarget: ₹40\.00 LIn Process$/,
    /^Golden Years.*On Track$/,
    /^Dream Car.*107\.89%.*You have successfully achieved your Nestora\. 🎉$/,
  ]);

  await page.getByRole('button', { name: 'On Track', exact: true }).click();
  await expect(page.getByText('Okay')).toBeVisible();
  await page.getByText('Okay').click();
  await expect(page.getByText('Okay')).toHaveCount(0);

  await expect(cards(page, 'inProgress')).toBeDisabled();
  await cards(page, 3).click();
  await expect.poll(() => phone.currentRoute()).toContain('goal_detail');
});

test('the overview links to all goals, and hidden amounts stay hidden on every tab', async ({
  phone,
  page,
}) => {
  await phone.signIn('FULL');
  // After a late reply, the dashboard ignores touches for a moment.
  await page.waitForLoadState('networkidle');
  await phone.settle();
  const goals = page.getByTestId('dashboard_flow_overview_goal_label');
  await expect(goals).toHaveText('Nestoras (4)');
  const amounts = page.locator('[data-testid="dashboard_flow_goal_tab_current_label0"]:visible');
  await expect(amounts).toHaveText('₹3.39 L (6.78%) / ₹50.00 L');
  await page.getByTestId('dashboard_flow_eye_icon').click();
  await expect(amounts).toHaveText('***** (6.78%) / *****');
  await page.getByText('See All').click();
  await expect(amounts).toHaveText('Achieved ***** (6.78%) out of *****');
  for (const tab of ['Holdings', 'Analytics', 'Overview']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByText('*****').first()).toBeVisible();
    await expect(page.getByText(/₹\s?\d/)).toHaveCount(0);
  }
});

test('a customer without goals is invited to set one, but not after a failed load', async ({
  phone,
  page,
  bank,
}) => {
  const invitation = page.getByTestId('dashboard_flow_no_goals_tab_title');
  await phone.signIn('EMPTY');
  await bank.fault('fetchGoalsForAccount', 500, { times: 1 });
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await page.getByRole('tab', { name: 'Nestoras' }).click();
  await expect.poll(async () => (await bank.calls('fetchGoalsForAccount')).at(0)?.status).toBe(500);
  await page.waitForTimeout(500);
  await expect(invitation).toHaveCount(0);
  await phone.afterRetries(() => expect(invitation).toBeVisible({ timeout: 500 }));
  await page.getByTestId('dashboard_flow_no_goals_tab_set_goals_btn').click();
  await expect.poll(() => phone.currentRoute()).toContain('goal_planning');
});

test('two hundred goals scroll without blank areas', async ({ phone, page }) => {
  await openGoals(phone, 'BIG');
  await expect(cards(page, '_wrapper')).toHaveCount(200, { timeout: 20_000 });
  // On a busy machine, scrolling starts late, so the page has to be among the cards already.
  await cards(page, '_wrapper').nth(10).scrollIntoViewIfNeeded();
  await page.mouse.move(200, 600);
  for (let turn = 0; turn < 15; turn++) {
    await page.mouse.wheel(0, 2000);
    const isCardInSight = await page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      // Two spots, since one of them may be in the gap between two cards. Above the cards may be a `TapShield`.
      const spots = [500, 520].flatMap(y => document.elementsFromPoint(200, y));
      return spots.some(spot => spot.closest('[data-testid^="dashboard_flow_goal_card_wrapper"]'));
    });
    expect(isCardInSight, `turn ${turn}`).toBe(true);
  }
});

test('a refused change keeps what was typed, and renaming a goal keeps its end date', async ({
  phone,
  page,
  bank,
}) => {
  const reply = page.waitForResponse(/fetchGoalsForAccount/);
  await phone.signIn('FULL');
  const goals: { name: string; endDate: string }[] = await (await reply).json();
  const item = goals.find(({ name }) => name === 'Dream Home')!;
  await phone.device('open', 'dashboard_goals', { screen: 'edit_goals', params: { item } });
  const name = page.getByTestId('goal_flow_goal_name_input');
  const save = page.getByRole('button', { name: 'Save' });
  await name.fill('Villa by the sea');

  const refusal = 'This Nestora is being rebalanced.';
  await bank.fault('updateGoalForAccount', 400, { body: { error: { message: refusal } } });
  await save.click();
  await expect(page.getByText(refusal)).toBeVisible();
  await expect(name).toHaveValue('Villa by the sea');

  await save.click();
  await expect.poll(async () => (await bank.calls('updateGoalForAccount')).length).toBe(2);
  const [, saved] = await bank.calls('updateGoalForAccount');
  expect(saved).toMatchObject({ body: { name: 'Villa by the sea', endDate: item.endDate } });
  await expect(save).toBeDisabled();
  await phone.device('advanceClock', 10_000);
  await expect(page.getByText('Villa by the sea').first()).toBeVisible();
  await expect.poll(() => phone.currentRoute()).toContain('landing');
});
