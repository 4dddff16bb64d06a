/**
 * Runs in the page before its own scripts: navigates like a customer, and writes into the title when each screen
 * appeared, in milliseconds.
 */
export async function walk({ first, mpin, tab, press, second }) {
  const frame = () => new Promise(requestAnimationFrame);
  const pause = () => new Promise(done => setTimeout(done, 600));
  const textAppears = text =>
    new Promise(done => {
      const check = () => {
        if (!document.body?.textContent.includes(text)) return;
        observer.disconnect();
        done(performance.now());
      };
      const observer = new MutationObserver(check);
      observer.observe(document, { childList: true, subtree: true, characterData: true });
      check();
    });
  const click = text =>
    [...document.querySelectorAll('*')]
      .findLast(element => !element.children.length && element.textContent === text)
      .click();
  const open = async () => {
    await pause();
    // A browser delivers a tap at the beginning of a frame.
    const pressed = await frame();
    click(press);
    await textAppears(second);
    return (await frame()) - pressed;
  };

  const start = await textAppears(first);
  if (mpin) {
    await pause();
    const field = document.querySelector('input');
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, mpin);
    field.dispatchEvent(new Event('input', { bubbles: true }));
    await textAppears(tab);
    await pause();
    click(tab);
    await textAppears(press);
  }
  const firstOpen = await open();
  await pause();
  document.querySelector('[aria-label*="back" i]').click();
  document.title = `times ${start} ${firstOpen} ${await open()}`;
}
