import { after, now } from '#/core/clock';
import { openSocket } from '#/platform/aggregatorSocket';
import { errorEvent, webSocketEvent } from '../events/events';
import { Config } from '../settings/config';
import { getUrn, type SocketMessage, SocketReply } from './messages';

type Handler = (reply: SocketReply) => void;

const OPEN = 1;

/** The one socket to the aggregator. It has a single listener: a new one replaces the last. */
export class WebSocketManager {
  socket: WebSocket | null = null;
  isConnected = false;
  private stopPolling = () => {};

  connect(
    url: string,
    cookie: string,
    onConnect?: () => void,
    onError?: (reason?: string) => void,
    onClose?: (reason: { code: number; reason: string }) => void,
  ) {
    this.disconnect();
    const socket = openSocket(url, cookie);
    this.socket = socket;
    const deadline = now() + Config.replyTimeout;
    const poll = () => {
      if (socket.readyState === OPEN) {
        this.isConnected = true;
        return onConnect?.();
      }
      if (now() < deadline) return this.schedulePoll(poll);
      this.disconnect();
      onError?.('Not opened in time');
    };
    this.schedulePoll(poll);
    socket.onmessage = () => {};
    // The close event that follows says what went wrong.
    socket.onerror = () => onError?.();
    socket.onclose = ({ code, reason }) => {
      this.stopPolling();
      onClose?.({ code, reason });
    };
  }

  private schedulePoll(poll: () => void) {
    this.stopPolling = after(500, poll);
  }

  /** Closes the socket, without calling `onClose`. */
  disconnect() {
    this.stopPolling();
    this.isConnected = false;
    const { socket } = this;
    if (!socket) return;
    this.socket = null;
    socket.onmessage = socket.onerror = socket.onclose = null;
    socket.close();
  }

  sendMessage(message: SocketMessage, onReply?: Handler) {
    const { socket } = this;
    // The aggregator may have closed the connection in the meantime.
    if (socket?.readyState !== OPEN || !this.isConnected) return;
    try {
      if (onReply) this.onSubscribe(onReply);
      socket.onerror = () => errorEvent('websocket');
      socket.send(JSON.stringify(message));
    } catch (error) {
      errorEvent('websocket', error as Error);
    }
  }

  /** Listens to every answer from now on, or only to the answers to one kind of message. */
  onSubscribe(handler: Handler, name?: string) {
    if (!this.socket || !this.isConnected) return;
    this.socket.onmessage = ({ data }) => {
      const reply = parseReply(data);
      if (!reply) return errorEvent('websocket', 'Unreadable answer');
      const { sid, ...header } = reply.header;
      const { status, message } = reply.payload;
      webSocketEvent(header.type, { header, status, message });
      if (!name || header.type === getUrn(name, true)) handler(reply);
    };
  }
}

function parseReply(frame: unknown) {
  try {
    return SocketReply(JSON.parse(String(frame)));
  } catch {
    return undefined;
  }
}

export const webSocketManager = new WebSocketManager();
