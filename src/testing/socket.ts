import { NativeModules } from 'react-native';
import { connect } from '../../sandbox/aggregator/connection';

/** The phone's cookies. */
export const jar = { cookie: '' };

type Listener<Event> = ((event: Event) => void) | null;

/** A socket to the sandbox's aggregator, which runs in this process. */
class FakeSocket {
  readyState = 0;
  onmessage: Listener<{ data: string }> = null;
  onclose: Listener<object> = null;
  onerror: Listener<object> = null;
  private connection?: ReturnType<typeof connect>;

  constructor(_address: string, _protocols?: unknown, options?: { headers: { Cookie: string } }) {
    queueMicrotask(() => {
      this.connection = connect(options?.headers.Cookie ?? jar.cookie, {
        send: data => this.onmessage?.({ data }),
        close: () => this.close(),
      });
      if (!this.connection) return this.close();
      this.readyState = 1;
    });
  }

  send(frame: string) {
    this.connection?.handleMessage(frame);
  }

  close() {
    if (this.readyState === 3) return;
    this.readyState = 3;
    this.connection?.end();
    this.onclose?.({ code: 1001, reason: 'Going away' });
  }
}

NativeModules.Networking.clearCookies = (done: (hadSome: boolean) => void) => {
  const hadSome = jar.cookie !== '';
  jar.cookie = '';
  done(hadSome);
};
globalThis.WebSocket = FakeSocket as unknown as typeof WebSocket;
