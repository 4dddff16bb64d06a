/** Keeps only the characters that a question may have. */
export const sanitizeInput = (text: string) => text.replace(/[^A-Za-z0-9 .,'?!]/g, '');

interface MessagePiece {
  text: string;
  /** Where the piece begins in the message. */
  start: number;
  /** The e-mail address that the piece links to. Undefined for plain text. */
  address?: string;
}

const MAIL_LINK = /<a href=['"]mailto:(.+?)['"]>(.*?)<\/a>/g;

/** Splits a message at its e-mail addresses, which become links. Other markup stays as text. */
export function piecesOf(message: string): MessagePiece[] {
  const links = [...message.matchAll(MAIL_LINK)];
  let position = 0;
  const pieces = links.flatMap<MessagePiece>(({ 0: whole, 1: address, 2: text, index }) => {
    const before = { text: message.slice(position, index), start: position };
    position = index + whole.length;
    return [before, { text, start: index, address }];
  });
  return [...pieces, { text: message.slice(position), start: position }].filter(
    piece => piece.text || piece.address,
  );
}
