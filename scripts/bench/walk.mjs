/**
 * Runs in the page before its own scripts: navigates like a customer, and writes into the title when each screen
 * appeared, in milliseconds.
 */
export async function walk({ first, mpin, tab, press, second }) {
  const frame = () => new Promise(requestAnimationFrame);
  const rest = () => new Promise(done => setTimeout(done, 600));
  const seen = text =>
    new Promise(done => {
      const look = () => {
        if (!document.body?.textContent.includes(text)) return;
        watch.disconnect();
        done(performance.now());
      };
      const watch = new MutationObserver(look);
      watch.observe(document, { childList: true, subtree: true, characterData: true });
      look();
    });
  const click = text =>
    [...document.querySelectorAll('*')]
      .findLast(one => !one.children.length && one.textContent === text)
      .click();
  const open = async () => {
    await rest();
    // A browser delivers a tap at the beginning of a frame.
    const pressed = await frame();
    click(press);
    await seen(second);
    return (await frame()) - pressed;
  };

  const start = await seen(first);
  if (mpin) {
    await rest();
    const field = document.querySelector('input');
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, mpin);
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await seen(tab);
    await rest();
    click(tab);
    await seen(press);
  }
  const firstOpen = await open();
  await rest();
  document.querySelector('[aria-label*="back" i]').click();
  document.title = `times ${start} ${firstOpen} ${await open()}`;
}
