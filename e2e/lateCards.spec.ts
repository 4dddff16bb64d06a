import { expect, test } from './phone';

// The tab, the customer, the call that is answered late, the card under the finger, and the one that takes its place.
for (const [tab, owner, path, before, after] of [
  ['Discover', 'FULL', /searchForReporting/, 'Start with ₹100', 'Create Fixed Deposits'],
  ['Dashboard', 'NO-MOBILE', /CASStatus/, 'KelvaneBook', 'External Investments'],
  ['Dashboard', 'FULL', /getGoalRebalancingAlerts/, 'Study Abroad', 'Dream Home'],
] as const) {
  test(`a press on “${before}” doesn’t open “${after}”, which has just taken its place`, async ({
    phone,
    page,
  }) => {
    await page.setViewportSize({ width: 420, height: 1400 });
    let answer = async () => {};
    await page.route(path, route => {
      answer = () => route.continue();
    });
    await phone.signIn(owner);
    await page.getByRole('tab', { name: tab }).click();
    const card = page.getByRole('button', { name: before }).filter({ visible: true });
    const { x, y } = (await card.boundingBox())!;
    await phone.settle();
    // What a press would hit from now on.
    const hits = await page.evaluateHandle(
      ([left, top]) => {
        const texts: string[] = [];
        const look = () => {
          const button = document.elementFromPoint(left, top)?.closest('[role=button]');
          const text = button?.textContent ?? 'nothing';
          if (texts.at(-1) !== text) texts.push(text);
          requestAnimationFrame(look);
        };
        look();
        return texts;
      },
      [x + 20, y + 20] as const,
    );
    await answer();
    await expect
      .poll(() => hits.jsonValue())
      .toEqual([expect.stringContaining(before), 'nothing', expect.stringContaining(after)]);
  });
}
