import type { SimulatedPhone } from './SimulatedPhone';
import { SCREEN, type ViewNode } from './viewNode';

interface FieldText {
  text: string;
  caret: number;
  /** How many changes the phone has sent to the app. */
  count: number;
}

const HEIGHT = 290;
const PAUSE_BETWEEN_KEYS = 40;

/** The phone's keyboard, the field that it writes to, and what the fields contain. */
export class Keyboard {
  focused = 0;
  private readonly fields = new Map<number, FieldText>();

  constructor(private readonly phone: SimulatedPhone) {}

  focus(field: ViewNode) {
    if (this.focused === field.tag) return;
    this.leave();
    this.focused = field.tag;
    this.phone.views.event(field, 'topFocus', {}, 5);
    this.announce(true);
  }

  blur(field: ViewNode) {
    if (this.focused !== field.tag) return;
    this.leave();
    this.announce(false);
  }

  /** A field that is covered by another page loses the focus. */
  blurCovered(page: ViewNode) {
    const field = this.phone.views.find(this.focused);
    for (let parent = field; parent; parent = this.phone.views.parentOf(parent)) if (parent === page) return;
    if (field) this.blur(field);
  }

  private leave() {
    const field = this.phone.views.find(this.focused);
    this.focused = 0;
    if (!field) return;
    this.phone.views.event(field, 'topEndEditing', { text: this.textIn(field).text }, 5);
    this.phone.views.event(field, 'topBlur', {}, 5);
  }

  /** Replaces what a field contains, key by key. */
  async type(field: ViewNode, text: string) {
    this.focus(field);
    await this.phone.clock.pass(PAUSE_BETWEEN_KEYS);
    const shown = this.textIn(field);
    if (shown.text) await this.press(field, '', 0);
    for (const key of text) {
      // After its last digit, a code's field may go.
      if (!this.phone.views.find(field.tag)) break;
      const before = shown.text.slice(0, shown.caret);
      await this.press(field, before + key + shown.text.slice(shown.caret), shown.caret + 1);
    }
  }

  private async press(field: ViewNode, text: string, caret: number) {
    const shown = this.textIn(field);
    const key = text.length > shown.text.length ? text[caret - 1] : 'Backspace';
    Object.assign(shown, { text, caret, count: shown.count + 1 });
    const selection = { start: caret, end: caret };
    this.phone.views.event(field, 'topKeyPress', { key });
    this.phone.views.event(field, 'topChange', { text, eventCount: shown.count, selection });
    this.phone.views.event(field, 'topSelectionChange', { selection });
    await this.phone.clock.pass(PAUSE_BETWEEN_KEYS);
  }

  textIn(field: ViewNode) {
    const shown = this.fields.get(field.tag) ?? { text: field.props.text ?? '', caret: 0, count: 0 };
    this.fields.set(field.tag, shown);
    return shown;
  }

  /** The app's answer to a change. The phone ignores it if another key has been pressed since. */
  setText(field: ViewNode, count: number, text: string | null, caret: number) {
    const shown = this.textIn(field);
    if (count < shown.count) return;
    if (text !== null) {
      shown.caret = Math.floor((shown.caret * text.length) / (shown.text.length || 1));
      shown.text = text;
    }
    if (caret >= 0) shown.caret = caret;
  }

  /** Two libraries listen for the keyboard, each to events of its own. */
  private announce(isOpen: boolean) {
    const [height, way] = isOpen ? [HEIGHT, 'Show'] : [0, 'Hide'];
    const own = {
      height,
      duration: 250,
      timestamp: this.phone.clock.now,
      target: this.focused,
      type: 'default',
    };
    const endCoordinates = { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height };
    const body = { duration: 250, easing: 'keyboard', endCoordinates };
    for (const moment of ['Will', 'Did']) {
      this.phone.emit(`KeyboardController::keyboard${moment}${way}`, own);
      // Android only announces what has happened.
      if (this.phone.isIPhone || moment === 'Did') this.phone.emit(`keyboard${moment}${way}`, body);
    }
  }
}
