import { setImmediate as yieldToNode } from 'node:timers/promises';

interface Task {
  due: number;
  run: () => unknown;
  /** The pause until it runs again. */
  interval?: number;
}

/**
 * The phone's time, in milliseconds. It passes only while a test waits for something, and then it jumps from one task to
 * the next. So tests needn't wait for animations and pauses, and a busy machine can't change the order of events.
 */
export class Clock {
  now = 0;
  private lastId = 0;
  private readonly tasks = new Map<number, Task>();

  /** Time stands still until the task has ended. If it returns a promise, that includes what the promise waits for. */
  schedule(run: () => unknown, delay = 0, interval?: number) {
    const id = ++this.lastId;
    this.tasks.set(id, { due: this.now + Math.max(delay, 0), run, interval });
    return id;
  }

  cancel = (id: number) => void this.tasks.delete(id);

  async pass(milliseconds: number) {
    const end = this.now + milliseconds;
    for (;;) {
      // Otherwise the time would overtake what the app has begun, and is waiting for a promise.
      await yieldToNode();
      const id = this.next(end);
      if (!id) break;
      const { due, run, interval } = this.tasks.get(id)!;
      this.tasks.delete(id);
      this.now = Math.max(this.now, due);
      if (interval !== undefined)
        this.tasks.set(id, { due: this.now + Math.max(interval, 1), run, interval });
      await run();
    }
    this.now = end;
  }

  stop() {
    this.tasks.clear();
  }

  private next(end: number) {
    let next = 0;
    let first = end;
    for (const [id, { due }] of this.tasks) {
      if (due > first || (next && due === first)) continue;
      next = id;
      first = due;
    }
    return next;
  }
}
