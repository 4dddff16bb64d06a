/*
 * Stands in for a click in a web view: it loads the current page, finds the link by its text,
 * fetches the target and sends the app the events of that navigation. The address reached is kept
 * for each view, so that a second click starts from the new page.
 */
import type { SimulatedPhone } from './device/SimulatedPhone';
import type { ViewNode } from './device/viewNode';

/** Where the customer is in each web page. */
const addresses = new WeakMap<object, string>();

/** Follows a link of a web page. The next page may send a message to the app. */
export async function followLink({ views, network }: SimulatedPhone, view: ViewNode, link: string) {
  const source = view.props.newSource ?? view.props.source;
  // The props still name the page the app opened first, so an address remembered from an earlier
  // click comes before them. Without any address, the page is the HTML in the source itself.
  const address = addresses.get(view.handle as object) ?? source.uri;
  const page = address ? await (await fetch(network.urlAt(address))).text() : source.html;
  const [, path] = new RegExp(`<a[^>]*href="([^"]+)"[^>]*>\\s*${link}\\s*<`).exec(page) ?? [];
  if (!path) throw new Error(`There is no link “${link}” in ${page}`);
  const target = new URL(path.replaceAll('&amp;', '&'), network.urlAt(address ?? source.baseUrl));
  const reply = await fetch(target);
  // `reply.url` is the address after redirects. It is turned back into its public form because the
  // app sees it in the events, and `urlAt` gets it again at the next click.
  const url = network.publicUrlOf(reply.url);
  addresses.set(view.handle as object, url);

  const event = { url, title: '', canGoBack: true, canGoForward: false, lockIdentifier: 0, isTopFrame: true };
  views.event(view, 'topShouldStartLoadWithRequest', { ...event, navigationType: 'click' });
  views.event(view, 'topLoadingStart', { ...event, loading: true });
  const [, message] = /const message = "([^"]*)"/.exec(await reply.text()) ?? [];
  if (message) views.event(view, 'topMessage', { ...event, data: message });
  views.event(view, 'topLoadingFinish', { ...event, loading: false });
}
