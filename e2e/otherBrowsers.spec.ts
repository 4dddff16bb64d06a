import { expect, test } from './phone';

// The tests run in Chromium, and imitate what other browsers and settings do differently.

test('a phone can open the app by the computer’s address', async ({ phone, page }) => {
  // Browsers have this only on https and localhost.
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'randomUUID'));
  await phone.start('NEW');
  await expect(page.getByText('Sign Up/Log In')).toBeVisible();
});

test('an iPhone with iOS 16 shows pages with animations', async ({ phone, page }) => {
  await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'checkVisibility'));
  await phone.signIn('EMPTY');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await page.getByRole('tab', { name: 'Nestoras' }).click();
  await expect(page.getByTestId('dashboard_flow_no_goals_tab_title')).toBeVisible();
});

for (const [userAgent, zoom, title] of [
  ['iPhone', 1, 'an iPhone doesn’t zoom in on fields with small letters'],
  ['Android', 1.2, 'on Android, customers can zoom in'],
] as const) {
  test.describe(userAgent, () => {
    test.use({ userAgent, isMobile: true });

    test(title, async ({ phone, page, context }) => {
      await phone.start('NEW');
      await expect(page.getByText('Sign Up/Log In')).toBeVisible();
      const browser = await context.newCDPSession(page);
      await browser.send('Emulation.setPageScaleFactor', { pageScaleFactor: 1.2 });
      const { cssVisualViewport } = await browser.send('Page.getLayoutMetrics');
      expect(cssVisualViewport.scale).toBeCloseTo(zoom);
    });
  });
}

test('an iPhone’s keyboard, which lies over the page, makes no sheet smaller', async ({ phone, page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(VisualViewport.prototype, 'height', { value: innerHeight / 2 }),
  );
  await phone.signIn('FULL');
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Preferred Language').click();
  await expect(page.getByText('ગુજરાતી')).toBeInViewport({ ratio: 1 });
});

test('in Safari, the browser’s Back button opens the previous page', async ({ phone, page }) => {
  // It skips history entries that a page has added without a press.
  await page.addInitScript(() => {
    const { pushState } = history;
    history.pushState = (...entry) => {
      if (navigator.userActivation.isActive) pushState.apply(history, entry);
    };
  });
  await phone.signIn('FULL');
  await page.getByText('Mutual Fund', { exact: true }).click();
  await expect.poll(() => phone.currentRoute()).toContain('mutual_fund_holdings');
  await page.goBack();
  await expect.poll(() => phone.currentRoute()).toContain('dashboard_home');
});

test('in Safari, earlier statements can be downloaded', async ({ phone, page }) => {
  // A page can't open a tab once it has waited for a reply.
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await phone.signIn('FULL');
  await phone.device('open', 'reports', { screen: 'mf_central_cg_history' });
  const saved = page.waitForEvent('download');
  await page.getByText('Downloaded Just Now').click();
  expect((await saved).suggestedFilename()).toMatch(/\.xlsx$/);
  await expect(page.getByText('Download History')).toBeVisible();
});

for (const [row, email] of [
  ['Email Us', /^mailto:support@/],
  ['Share with friends', /^mailto:\?subject=Share/],
] as const) {
  test(`“${row}” opens an email, and no empty tab`, async ({ phone, page }) => {
    await page.addInitScript(() => {
      // Firefox has no share sheet.
      Reflect.deleteProperty(Navigator.prototype, 'share');
      // Nor does an iPhone with iOS 16 have this.
      Reflect.deleteProperty(URL, 'canParse');
    });
    await phone.signIn('FULL');
    await page.getByRole('tab', { name: 'More' }).click();
    if (row === 'Email Us') await page.getByText('Help & Support').click();
    const browser = await page.context().newCDPSession(page);
    await browser.send('Page.enable');
    const request = new Promise(resolve => browser.once('Page.frameRequestedNavigation', resolve));
    await page.getByText(row).click();
    expect(await request).toMatchObject({ url: expect.stringMatching(email), disposition: 'currentTab' });
  });
}

test('amounts can be hidden in a browser that translates pages', async ({ phone, page }) => {
  await phone.signIn('FULL');
  // A translator replaces texts with its own elements.
  await page.evaluate(() => {
    for (const element of document.querySelectorAll<HTMLElement>('#root *')) {
      for (const text of element.translate ? [...element.childNodes] : []) {
        if (!(text instanceof Text)) continue;
        const translation = document.createElement('font');
        translation.textContent = text.data;
        text.replaceWith(translation);
      }
    }
  });
  await page.getByRole('switch', { name: 'Total Market Value' }).click();
  await expect(page.getByText(/₹\s?\d/)).toHaveCount(0);
});

test('a tab changes to the phone that another tab has opened', async ({ phone, page, bank }) => {
  await phone.signIn('FULL');
  const otherTab = await page.context().newPage();
  await otherTab.goto(`${bank.url}/?phone=EMPTY`);
  await expect(page.getByText('Rohan')).toBeVisible();
});

test('texts can be selected, but not by dragging a slider past its end', async ({ page, bank }) => {
  await page.goto(`${bank.url}/kit?only=RangeSlider`);
  const selection = () => page.evaluate(() => String(getSelection()));
  await page.getByRole('slider').hover();
  await page.mouse.down();
  await page.getByText('RangeSlider').hover();
  await page.mouse.up();
  expect(await selection()).toBe('');
  await page.getByText('RangeSlider').dblclick({ position: { x: 10, y: 10 } });
  expect(await selection()).toBe('RangeSlider');
});
