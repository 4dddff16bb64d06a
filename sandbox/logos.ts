import { crc32, deflateSync } from 'node:zlib';
import { seededRandom } from './records/seededRandom.ts';

const SIZE = 96;
/** Logos for cards are wider than they are high. */
const WIDE = 168;
const COLORS = ['1C3FCA', '00875F', '7454F2', 'BB6A58', 'AB47BC', 'F99F35', '2569B1', 'E22853'];

const rgb = (hex: string) => [0, 2, 4].map(start => Number.parseInt(hex.slice(start, start + 2), 16));

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/**
 * A logo for a company that doesn't exist: a coloured disc with a white symbol. The same name always has the same logo.
 * In a wide logo, the disc is on the right.
 */
export function logoOf(name: string, isWide = false): Buffer {
  const [width, size] = isWide ? [WIDE, 0.7 * SIZE] : [SIZE, SIZE];
  const draw = seededRandom(name);
  const background = rgb(COLORS[Math.floor(draw() * COLORS.length)]);
  const [arms, rotation, reach] = [2 + Math.floor(draw() * 4), draw() * Math.PI, 0.5 + draw() * 0.35];
  const rows = Array.from({ length: SIZE }, (_, y) => {
    const pixels = Array.from({ length: width }, (_, x) => {
      const [across, down] = [x - width, y - SIZE].map(offset => (offset + 0.5 + SIZE / 2) / (size / 2));
      const distance = Math.hypot(across, down);
      const petal = reach * (0.55 + 0.45 * Math.cos(arms * (Math.atan2(down, across) + rotation)));
      // Anti-aliasing: edges fade over one pixel.
      const within = (edge: number) => Math.min(1, Math.max(0, ((edge - distance) * size) / 2));
      const symbol = within(petal);
      return [
        ...background.map(channel => Math.round(channel + (255 - channel) * symbol)),
        Math.round(255 * within(1)),
      ];
    });
    return Buffer.from([0, ...pixels.flat()]);
  });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(SIZE, 4);
  header.set([8, 6], 8);
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
