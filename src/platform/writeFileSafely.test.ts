import type { File } from 'expo-file-system';
import { writeFileSafely } from './writeFileSafely';

/** A file on a phone that has so much room. As on phones, writing takes its time. */
function fileOn(room: number, fails = false) {
  const file = {
    uri: 'file:///report',
    size: 0,
    exists: false,
    async write(content: ArrayBuffer) {
      file.exists = true;
      await Promise.resolve();
      if (fails) throw new Error('No space left on device');
      file.size = Math.min(content.byteLength, room);
    },
    delete() {
      file.exists = false;
    },
  };
  return file as typeof file & File;
}

test('a file is handed on when all of it is written; of what has no room nothing stays', async () => {
  const content = new ArrayBuffer(10);
  const file = fileOn(10);
  expect(await writeFileSafely(file, content)).toBe('file:///report');
  expect(file.size).toBe(10);
  for (const full of [fileOn(9), fileOn(0, true)]) {
    await expect(writeFileSafely(full, content)).rejects.toThrow();
    expect(full.exists).toBe(false);
  }
});
