/** The name under which a file of the web is saved: the end of its address, without what follows the path. */
export const fileNameOf = (address: string) =>
  address.split(/[?#]/)[0].split('/').at(-1)?.trim() || 'Brochure.pdf';
