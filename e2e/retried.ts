import { appendFileSync, mkdirSync } from 'node:fs';
import type { FullConfig, Reporter, Suite } from '@playwright/test/reporter';

/** Collects the tests that only passed after a retry. `npm test` lists them at the end. */
export default class Retried implements Reporter {
  private suite?: Suite;

  onBegin(_config: FullConfig, suite: Suite) {
    this.suite = suite;
  }

  onEnd() {
    const retried = this.suite?.allTests().filter(test => test.outcome() === 'flaky') ?? [];
    const names = retried.map(({ location, title }) => `${location.file.split('/').at(-1)} › ${title}`);
    mkdirSync('test-results', { recursive: true });
    appendFileSync('test-results/retried.txt', names.map(name => `${name}\n`).join(''));
  }
}
