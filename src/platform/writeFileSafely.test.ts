import type { File } from 'expo-file-system';
import { writeFileSafely } from './writeFileSafely';

/** A file on a phone with this much free space. As on phones, writing is asynchronous. */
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

test('returns a file once all of it is written, and leaves nothing behind if there is no space left', async () => {
  const content = new ArrayBuffer(10);
  const file = fileOn(10);
  expect(await writeFileSafely(file, content)).toBe('file:///report');
  expect(file.size).toBe(10);
  for (const full of [fileOn(9), fileOn(0, true)]) {
    await expect(writeFileSafely(full, content)).rejects.toThrow();
    expect(full.exists).toBe(false);
  }
});
