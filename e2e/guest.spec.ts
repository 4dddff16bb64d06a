import type { Page } from '@playwright/test';
import { type BankAtWork, expect, type Phone, test } from './phone';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('the introduction turns by itself, and a swipe doesn’t change what comes next', async ({
  phone,
  page,
}) => {
  await phone.start('NEW');
  const slide = (title: string) => page.getByText(title, { exact: true });
  await expect(slide('Invest and grow with Plenvia')).toBeInViewport();
  for (const title of ['Bank on us', 'Commitment and discipline make investing a success']) {
    await phone.device('advanceClock', 3500);
    await expect(slide(title)).toBeInViewport({ ratio: 1 });
  }
  await slide('Invest and grow with Plenvia').evaluate(element => element.scrollIntoView());
  await expect(slide('Invest and grow with Plenvia')).toBeInViewport({ ratio: 1 });
  const next = ['We’ll keep you ahead', 'Supercharge your financial decisions', 'Invest and grow with Plenvia'];
  for (const title of next) {
    await phone.device('advanceClock', 3500);
    await expect(slide(title)).toBeInViewport({ ratio: 1 });
  }
});

test('a guest explores the app and starts to invest, with a risk profile first', async ({ phone, page }) => {
  await phone.start('NEW');
  await page.getByText('Explore the app').click();
  await expect(tab(page, 'Discover')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'More')).toBeVisible();
  await tab(page, 'Dashboard').click();
  await expect(page.getByTestId('pre_login_dashboard_title')).toHaveText('No Investments');
  await page.getByText('Start Investing').click();
  expect(await phone.place()).toContain('risk_profile');

  await phone.device('back');
  await phone.device('set', { savedRiskProfile: { id: 3, name: 'Moderate' } });
  await page.getByText('Start Investing').click();
  expect(await phone.place()).toContain('diy_journey');
});

test('who is new to the bank sees the dashboard of a guest', async ({ phone, page }) => {
  await phone.signIn('NTB');
  await tab(page, 'Dashboard').click();
  await expect(page.getByTestId('pre_login_dashboard_title')).toBeVisible();
});
